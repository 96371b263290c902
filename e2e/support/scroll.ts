import { expect, type Locator, type Page } from '@playwright/test';

/** Scrolls the list in front until it has drawn `target`; a virtualised row does not exist before that. */
export async function scrollUntil(page: Page, target: Locator, step = 600) {
  await expect(async () => {
    if (await target.isVisible()) return;
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, step);
    await expect(target).toBeVisible({ timeout: 300 });
  }).toPass({ intervals: [50] });
}

/** Scrolls the list in front, by its left edge, until `arrived` stops throwing. */
export const wheelUntil = (page: Page, arrived: () => Promise<unknown>, step = 700) =>
  expect(async () => {
    await page.mouse.move(8, 500);
    await page.mouse.wheel(0, step);
    await arrived();
  }).toPass({ intervals: [200] });
