import type { Locator, Page } from '@playwright/test';

type Name = string | RegExp;

/** The elements of a role on show; screens further down the stack stay mounted, hidden. */
export const shown = (within: Page | Locator, role: Parameters<Page['getByRole']>[0], name?: Name) =>
  within.getByRole(role, { name, exact: true }).filter({ visible: true });

export const link = (page: Page, name: Name) => shown(page, 'link', name);

export const tab = (within: Page | Locator, name: Name) => shown(within, 'tab', name);

/** By a part of its name: an option's row also holds prices and notes. */
export const radio = (page: Page, name: Name) => page.getByRole('radio', { name }).filter({ visible: true });

/** The sheet in front. */
export const sheet = (page: Page) => page.getByRole('dialog').last();
