// Neither reader decodes percent-escapes.

/** Reads a link's query, or a bare query text. The first value of a name wins. */
export function getPathParams(url: string): Record<string, string | undefined> {
  const params = new Map<string, string | undefined>();
  for (const piece of url.slice(url.indexOf('?') + 1).split('&')) {
    const [name, value] = piece.split('=');
    if (name && !params.has(name)) params.set(name, value);
  }
  return Object.fromEntries(params);
}

/** Reads a link's query up to its fragment. The last value of a name wins. */
export const getURLParamsToObject = (url: string): Record<string, string | undefined> =>
  Object.fromEntries([...url.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, name, value]) => [name, value]));
