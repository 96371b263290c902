type Segment = string | number;

// A lone surrogate, which pasted text can hold, would make encodeURIComponent throw.
const LONE_SURROGATE = /[\uD800-\uDBFF][\uDC00-\uDFFF]|([\uD800-\uDFFF])/g;

export const encodeComponent = (text: string) =>
  encodeURIComponent(text.replace(LONE_SURROGATE, (match, lone) => (lone ? '\uFFFD' : match)));

/** False for "." and "..": no encoding stops a server from resolving them. */
export const isSegment = (text: string) => text !== '.' && text !== '..';

/** One path segment. What cannot be one is refused. */
export function encodeSegment(value: Segment) {
  const text = String(value);
  if (!isSegment(text)) throw new Error(`"${text}" cannot be part of an address`);
  return encodeComponent(text);
}

/**
 * Joins an address from a root and values as they were received, never encoded beforehand:
 * path`${API_BRANDS_CATALOG}/${slug}/products`. The first value is the root; each other is one segment.
 */
export function path(texts: TemplateStringsArray, root: string, ...segments: Segment[]) {
  return segments.reduce<string>(
    (address, segment, index) => address + encodeSegment(segment) + texts[index + 2],
    root + texts[1],
  );
}

/** True when `url` is `root` itself or lies below it; a host that only begins like the root does not. */
export const isUnder = (url: string, root: string) =>
  url.startsWith(root) && /^([/?#]|$)/.test(url.slice(root.length));

/** True for an http or https address: the only kinds that outside input may send a web view to. */
export const isWebAddress = (url: string | null | undefined): url is string =>
  /^https?:\/\/\S/i.test(url ?? '');

/** An address without its query, its fragment and a closing slash. */
export const pageAddress = (url: string) => url.replace(/[?#].*/s, '').replace(/\/+$/, '');
