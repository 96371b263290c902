import type { Page } from '@playwright/test';
import { shown } from './shown';

export const field = (page: Page, name: string | RegExp) => shown(page, 'textbox', name).last();

/** Types each text into the field of that name. */
export async function fill(page: Page, values: Record<string, string>) {
  for (const [name, text] of Object.entries(values)) await field(page, name).fill(text);
}
