import type * as Phone from './lineLimits';

// A line limit makes a box of its text, which would put each bold word of a paragraph on a line of its own.
const NESTED = 'span[style*="line-clamp"] { display: inline !important; clip-path: none !important; }';
const FIELDS = 'input:placeholder-shown { text-overflow: ellipsis; }';

export const limitLinesAsOnPhones: typeof Phone.limitLinesAsOnPhones = () => {
  const sheet = document.createElement('style');
  sheet.textContent = NESTED + FIELDS;
  document.head.append(sheet);
};

// A browser also cuts at the top of the first line, and Vietnamese stacks its accents higher than that.
const ONE_LINE = { minWidth: 0, overflowX: 'clip', overflowY: 'visible' };
const SEVERAL_LINES = { minWidth: 0, overflowClipMargin: '4px', clipPath: 'inset(-4px 0 0)' };

export const lineLimitStyle: typeof Phone.lineLimitStyle = (lines) => {
  if (!lines) return undefined;
  return lines === 1 ? ONE_LINE : SEVERAL_LINES;
};
