/** In a browser, drops the click that follows the release of a drag. Call it on that release. */
export function swallowClick() {
  const guard = new AbortController();
  const options = { capture: true, signal: guard.signal };
  window.addEventListener('click', (click) => click.stopPropagation(), options);
  setTimeout(() => guard.abort());
  // A busy page takes input before its timers.
  window.addEventListener('pointerdown', () => guard.abort(), options);
}
