/** Hands a blob or data address to the browser's downloads. */
export function saveInBrowser(address: string, name: string) {
  Object.assign(document.createElement('a'), { href: address, download: name }).click();
}
