import type { Page } from '@playwright/test';

declare global {
  var watchedPlaces: Map<string, Set<number>> | undefined;
}

/** Notes where the elements stand, frame by frame. The function that it returns tells which of them have moved so far. */
export async function watchPlaces(page: Page, selector: string) {
  await page.evaluate((watched) => {
    const places = new Map<string, Set<number>>();
    globalThis.watchedPlaces = places;
    (function note() {
      if (globalThis.watchedPlaces !== places) return;
      for (const element of document.querySelectorAll(watched)) {
        if (!element.checkVisibility({ visibilityProperty: true })) continue;
        const name = element.getAttribute('data-testid') ?? element.textContent ?? '';
        const tops = places.get(name) ?? new Set();
        const { top } = element.getBoundingClientRect();
        // Less than a point is the rounding of measured heights.
        if (![...tops].some((known) => Math.abs(known - top) < 1)) tops.add(top);
        places.set(name, tops);
      }
      requestAnimationFrame(note);
    })();
  }, selector);

  return () =>
    page.evaluate(() =>
      [...(globalThis.watchedPlaces ?? [])]
        .filter(([, tops]) => tops.size > 1)
        .map(([name, tops]) => `${name}: ${[...tops].join(', ')}`),
    );
}
