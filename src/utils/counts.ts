export function truncateDecimal(value: number, decimals: number) {
  const scale = 10 ** decimals;
  return ((value * scale) | 0) / scale;
}

/** "999", "1.2K", "3.4M": cut, never rounded up. */
export function formatShortHandCount(count: number) {
  if (count < 1000) return String(count);
  if (count < 1_000_000) return `${truncateDecimal(count / 1000, 1)}K`;
  return `${truncateDecimal(count / 1_000_000, 1)}M`;
}

/** "1.6k", rounded; a number up to 999 comes back as it is. */
export const thousandFormatter = (value: number) =>
  Math.abs(value) > 999 ? `${Math.sign(value) * Number((Math.abs(value) / 1000).toFixed(1))}k` : value;

/** "(1 review)", "(1,9K reviews)", and from ten thousand on "(12.3K reviews)". */
export function convertToK(count: number) {
  if (count === 1) return '(1 review)';
  if (count < 1000) return `(${count} reviews)`;

  const rest = count % 1000;
  const separator = count < 10_000 ? ',' : '.';
  const hundreds = rest ? `${separator}${Math.floor(rest / 100)}` : '';
  return `(${Math.floor(count / 1000)}${hundreds}K reviews)`;
}
