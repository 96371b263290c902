/** Asks the web site for the page without its own header and footer. */
export function inAppsMode(url: string) {
  const cut = url.includes('#') ? url.indexOf('#') : url.length;
  const page = url.slice(0, cut).replace(/[?&]$/, '');
  if (/[?&]appsmode=1(&|$)/.test(page)) return url;
  return `${page}${page.includes('?') ? '&' : '?'}appsmode=1${url.slice(cut)}`;
}
