/** A list's `maintainVisibleContentPosition` where another query holds other rows: there is no position to keep. */
export const START_AFRESH = { disabled: true };
