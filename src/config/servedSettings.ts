/** A phone build carries all of its settings. */
export const servedSettings: Partial<Record<string, string>> = {};
