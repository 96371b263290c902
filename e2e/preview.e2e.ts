import { ACCOUNTS, expect, test } from './support/test';

test('the phone frame shows the app beside the demo accounts', async ({ app, page, sandbox }) => {
  await app.launch();
  await page.goto(`${sandbox.origin}/phone`);

  await expect(page.getByText(ACCOUNTS.sari.email)).toBeVisible();
  await expect(page.frameLocator('iframe[title=Kivo]').locator('#root > *').first()).toBeVisible();
});
