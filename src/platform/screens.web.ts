import { enableScreens } from 'react-native-screens';
import type * as Phone from './screens';

// The navigators take a covered screen out of the page's layout, where everything then measures zero: a virtualised
// list loses its place, pages on and can come back blank. On a phone it keeps its size, and costs nothing. So its box
// stays, and the browser skips what is in it. Only markup from the back end hides other views by a style of their own:
// those carry their tag as a test ID, and stay out of the layout.
// Chosen with `:has()`, some screens stayed blank on return: Chromium missed that they were no longer covered.
const KEEP_COVERED_SCREENS_LAID_OUT = `
  #root [style*="display: none"]:not([data-testid]) {
    display: flex !important;
    content-visibility: hidden !important;
  }
`;

// A browser scrolls along with what is in view when the content above it grows; a phone doesn't. Once a filter was
// cleared, the end of its short list stayed in view, and the long list in its place paged on to its own end.
const KEEP_SCROLL_OFFSETS = '* { overflow-anchor: none; }';

// A phone never scrolls a view that only clips. A browser does, to show a button on a sheet that is still sliding in,
// and the sheet then stayed too high, or its list without the first rows.
const KEEP_CLIPPED_VIEWS_STILL =
  '[style*="overflow: hidden"]:has([role="dialog"]), [data-testid="sheet-body"] { overflow: clip !important; }';

export const setUpScreens: typeof Phone.setUpScreens = () => {
  enableScreens();
  const style = document.createElement('style');
  style.textContent = KEEP_COVERED_SCREENS_LAID_OUT + KEEP_SCROLL_OFFSETS + KEEP_CLIPPED_VIEWS_STILL;
  document.head.append(style);
};
