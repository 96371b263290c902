import { expect, type Page } from '@playwright/test';
import { shown } from './shown';

/** Answers every question of the beauty profile or of the interests. */
export async function chooseFirstOfEachGroup(page: Page) {
  const groups = shown(page, 'group');
  await expect(groups.first()).toBeVisible();
  for (const group of await groups.all()) await group.getByRole('checkbox').first().check();
}
