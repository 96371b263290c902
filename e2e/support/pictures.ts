import { expect, type Page } from '@playwright/test';

/**
 * Waits until the banners on the first two screenfuls have their heights; further ones load only when near.
 * One of unusual proportions moves what follows as it arrives, so a press that begins before that can end
 * on something else.
 */
export async function bannersSized(page: Page) {
  const heights = () =>
    page
      .locator('img')
      .filter({ visible: true })
      .evaluateAll((pictures: HTMLImageElement[]) =>
        pictures
          .map((picture) => ({ picture, box: picture.getBoundingClientRect() }))
          .filter(({ box }) => box.top < 2 * innerHeight && box.left < innerWidth)
          .map(({ picture, box }) => (picture.complete ? Math.round(box.height) : null)),
      );
  await expect(async () => {
    const before = await heights();
    expect(before).not.toHaveLength(0);
    expect(before).not.toContain(null);
    // A banner is only drawn once its width is measured, which takes a frame.
    await page.evaluate(
      () => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))),
    );
    expect(await heights()).toEqual(before);
  }).toPass({ intervals: [100] });
}
