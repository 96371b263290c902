import { expect, type Page } from '@playwright/test';
import { knownProduct } from '@sandbox/data/catalog/products';
import type { TabName } from '@/types/navigation';
import type { App } from './App';
import { shown } from './shown';

export const words = (length: number) => 'Lembut dan tahan lama. '.repeat(50).slice(0, length);
export const dialogButton = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true }).last();

export async function rateAll(page: Page, stars: number) {
  const star = shown(page, 'radio', `${stars} / 5`);
  await star.first().waitFor();
  for (const aspect of await star.all()) await aspect.click();
}

export async function fillForm(page: Page, text: string) {
  await shown(page, 'textbox').fill(text);
  for (const question of [1, 2])
    await shown(page, 'radiogroup').nth(question).getByRole('radio').first().click();
}

export async function publish(app: App, page: Page, label = 'Publish') {
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await app.button(label).click();
  await dialogButton(page, label).click();
}

export const libraryPhoto = (page: Page, number: number) => shown(page, 'checkbox', `IMG_000${number}.jpg`);

/** From the product list to a filled form, for a product with one variant. */
export async function writeAboutSerum(
  app: App,
  page: Page,
  text: string,
  market: 'id' | 'vn' = 'id',
  where?: TabName,
) {
  const { name } = knownProduct('serum', market);
  await app.open('SelectProductScreen', undefined, where);
  await shown(page, 'searchbox').waitFor();
  await shown(page, 'searchbox').fill(name);
  await app.button(name).first().click();
  await rateAll(page, 5);
  await app.button('Next').click();
  await app.expectRoute('WriteReviewScreen');
  await fillForm(page, text);
}

export async function pickFirstPhotos(app: App, page: Page, count: number) {
  await app.button('Add photo').click();
  await dialogButton(page, 'Ok').click();
  for (let number = 1; number <= count; number += 1) await libraryPhoto(page, number).click();
  await app.button('Next').click();
  await app.expectRoute('PreviewPhotoListScreen');
}
