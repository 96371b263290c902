import { expect, type Page } from '@playwright/test';
import type { App } from './App';
import { tab } from './shown';

/** The partner vouchers that points can buy. */
export async function openVouchers(app: App, page: Page) {
  await app.open('KivoTroviaScreen');
  await expect(app.text(/^\d+ products$/)).toBeVisible();
  await tab(page, 'Food & Drink').click();
}
