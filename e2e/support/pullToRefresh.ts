import type { Page } from '@playwright/test';

/** The list on show must be at its top. */
export async function pullToRefresh(page: Page) {
  await page.mouse.move(6, 200);
  await page.mouse.down();
  await page.mouse.move(6, 400, { steps: 4 });
  await page.mouse.up();
}
