import { enableScreens } from 'react-native-screens';
import type * as Phone from './screens';

const REMOVED = '[style*="display: none"]';
const INACTIVE = '[aria-hidden="true"]';

// The navigators remove a covered screen from the page's layout, where everything then measures zero:
// a virtualised list loses its place, pages on and can come back blank. On a phone it keeps its size, and nothing moves.
const KEEP_COVERED_SCREENS_LAID_OUT = `
  ${REMOVED}${INACTIVE}, ${REMOVED}:has(> ${INACTIVE}), ${REMOVED} > ${INACTIVE} {
    display: flex !important;
    visibility: hidden !important;
  }
  :is(${REMOVED}${INACTIVE}, ${REMOVED} > ${INACTIVE}) [style*="animation"] {
    animation-play-state: paused !important;
  }
`;

export const setUpScreens: typeof Phone.setUpScreens = () => {
  enableScreens();
  const style = document.createElement('style');
  style.textContent = KEEP_COVERED_SCREENS_LAID_OUT;
  document.head.append(style);
};
