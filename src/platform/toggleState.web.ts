import type * as Phone from './toggleState';

// A browser knows only tabs and rows as selected. A button is pressed.
export const toggleState: typeof Phone.toggleState = (isOn) => ({ 'aria-pressed': isOn }) as object;
