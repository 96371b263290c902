import type * as Phone from './measureHeight';

// The library's own measuring waits for the next frame.
export const measureHeight: typeof Phone.measureHeight = (view, tell) =>
  tell((view as unknown as HTMLElement).offsetHeight);
