import { expect, type Page } from '@playwright/test';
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
