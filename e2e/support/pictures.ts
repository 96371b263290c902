import { expect, type Page } from '@playwright/test';

/**
 * Waits until the banners on the first two screenfuls have their heights; further ones load only when near.
 * Each is one pixel high until it has loaded and then pushes down what follows, so a press that begins
 * before that can end on something else.
 */
export async function bannersSized(page: Page) {
  const heights = () =>
    page
      .locator('img')
      .filter({ visible: true })
      .evaluateAll((pictures) =>
        pictures
          .map((picture) => picture.getBoundingClientRect())
          .filter(({ top, left }) => top < 2 * innerHeight && left < innerWidth)
          .map(({ height }) => Math.round(height)),
      );
  await expect(async () => {
    const before = await heights();
    expect(before).not.toHaveLength(0);
    expect(before).not.toContain(1);
    // A banner is only drawn once its width is measured, which takes a frame.
    await page.evaluate(
      () => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))),
    );
    expect(await heights()).toEqual(before);
  }).toPass({ intervals: [100] });
}
