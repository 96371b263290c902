import type { Locator, Page } from '@playwright/test';
import type { SandboxControl } from '@sandbox/SandboxControl';
import { lastQuery, queries } from './queries';
import { expect } from './test';

export const tiles = (within: Page | Locator) => within.getByTestId('product-card').filter({ visible: true });

/** Steps for a product grid whose pages come from the addresses that hold `address`. */
export function productList(address: string) {
  return {
    lastQuery: (sandbox: SandboxControl, match = address) => lastQuery(sandbox, match),

    /** Scrolls the grid from top to bottom until the page at that offset has been asked for `times`. */
    async scrollUntilAsked(page: Page, sandbox: SandboxControl, skip: number, times = 1) {
      const grid = page.getByTestId('product-grid').filter({ visible: true });
      await expect(async () => {
        await grid.evaluate((list) => {
          list.scrollTop = list.scrollTop > list.scrollHeight / 2 ? 0 : list.scrollHeight;
        });
        const asked = (await queries(sandbox, address)).filter((query) => query.skip === skip);
        expect(asked.length).toBeGreaterThanOrEqual(times);
      }).toPass({ intervals: [300] });
    },
  };
}
