import type * as Phone from './nestedText';

// A line limit makes a box of its text, which would put each bold word of a paragraph on a line of its own.
export const ignoreNestedLineLimits: typeof Phone.ignoreNestedLineLimits = () => {
  const sheet = document.createElement('style');
  sheet.textContent = 'span[style*="line-clamp"] { display: inline !important; }';
  document.head.append(sheet);
};
