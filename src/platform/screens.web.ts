import { enableScreens } from 'react-native-screens';
import type * as Phone from './screens';

const REMOVED = '[style*="display: none"]';
const INACTIVE = '[aria-hidden="true"]';

// The navigators remove a covered screen from the page's layout, where everything then measures zero:
// a virtualised list loses its place, pages on and can come back blank. On a phone it keeps its size.
// So the screen's box stays, under the screen in front, and `content-visibility` hides what is in it: that keeps
// its sizes and scroll offsets, is not drawn, pressed or focused, and needs no restyling as `visibility` would.
const KEEP_COVERED_SCREENS_LAID_OUT = `
  ${INACTIVE}${REMOVED}, ${REMOVED}:has(> ${INACTIVE}) {
    display: flex !important;
    content-visibility: hidden;
  }
`;

export const setUpScreens: typeof Phone.setUpScreens = () => {
  enableScreens();
  const style = document.createElement('style');
  style.textContent = KEEP_COVERED_SCREENS_LAID_OUT;
  document.head.append(style);
};
