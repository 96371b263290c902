import type { Page } from '@playwright/test';

/** The elements of a role on show; screens further down the stack stay mounted, hidden. */
export const shown = (page: Page, role: Parameters<Page['getByRole']>[0], name?: string | RegExp) =>
  page.getByRole(role, { name, exact: true }).filter({ visible: true });
