import { when } from 'mobx';

/** A read that would find what was there before a change still on its way, and so waits for the change's end. */
export const afterChange =
  <Result>(isChanging: () => boolean, read: () => Promise<Result>) =>
  async () => {
    if (isChanging()) await when(() => !isChanging());
    return read();
  };
