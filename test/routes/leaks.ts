const LEAK = /\b(undefined|null|NaN|Invalid Date)\b|\[object Object\]|%s|\{\{|\b[A-Z]{2,}(_[A-Z0-9]+)+\b/;

/** The texts that show a raw translation identifier, an unfilled blank or a value that went missing. */
export const leaksIn = (texts: string[]) => [...new Set(texts.filter((text) => LEAK.test(text)))];
