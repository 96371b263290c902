import { when } from 'mobx';

/** A read that waits for the end of a change under way. It would otherwise find what was there before. */
export const afterChange =
  <Result>(isChanging: () => boolean, read: () => Promise<Result>) =>
  async () => {
    if (isChanging()) await when(() => !isChanging());
    return read();
  };
