import type * as Phone from './scrollDrag';

const REST_MS = 150;

// A browser tells only that it scrolls, so a drag lasts until the scrolling rests.
export const scrollDragProps: typeof Phone.scrollDragProps = (report) => {
  let rest: ReturnType<typeof setTimeout> | undefined;
  return {
    onScroll() {
      report(true);
      clearTimeout(rest);
      rest = setTimeout(() => report(false), REST_MS);
    },
  };
};
