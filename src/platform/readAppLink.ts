/**
 * What a page's link to an app opens. Android's form, `intent:ADDRESS#Intent;scheme=SCHEME;…;end`, could also choose a
 * hidden part of an app and what it is told. So only the address is taken, and the web page, still encoded, for phones
 * without the app.
 */
export function readAppLink(link: string) {
  const [, rest, fields = ''] = /^intent:(.*)#Intent;(.*)/i.exec(link) ?? [];
  const [, scheme] = /(?:^|;)scheme=([^;]+)/.exec(fields) ?? [];
  const [, encodedPage] = /(?:^|;)S\.browser_fallback_url=(https?(?::|%3A)[^;]+)/i.exec(fields) ?? [];
  return { address: scheme ? `${scheme}:${rest}` : link, encodedPage };
}
