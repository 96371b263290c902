import type * as Phone from './styledInput';

// A browser's text area cannot style a part of its text.
export const styledInput: typeof Phone.styledInput = (value) => ({ value });
