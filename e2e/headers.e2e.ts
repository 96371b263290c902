import type { Page } from '@playwright/test';
import { expect, test } from './support/test';

const UPDATE = { version: '999.0.0', title: 'New, better, faster', button_text: 'GET IT' };

const returnToForeground = (page: Page) =>
  page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

test('a forced update covers the app until a later check finds no record', async ({ app, page, sandbox }) => {
  await sandbox.answer('/app-versions', [UPDATE]);
  await app.launch('id');
  await app.button('GET IT').click();
  await expect.poll(() => app.sent('link')).toHaveLength(1);

  await app.receive('back', undefined);
  await sandbox.fail('/app-versions');
  await returnToForeground(page);
  await sandbox.received('/app-versions', 2);
  await expect(app.button('GET IT')).toBeVisible();

  await sandbox.recover();
  await returnToForeground(page);
  await expect(app.button('GET IT')).toBeHidden();
});

test('a forced update spares the first launch', async ({ app, page, sandbox }) => {
  await sandbox.answer('/app-versions', [UPDATE]);
  const answered = page.waitForResponse(/app-versions/);
  await app.launchFresh();
  await (await answered).finished();
  await expect(app.button('GET IT')).toBeHidden();
});

test('the menu shares a link to its page, and nothing when the link service fails', async ({
  app,
  page,
  sandbox,
}) => {
  async function share() {
    await app.button('More options').click();
    await page.getByRole('menuitem', { name: 'Share' }).click();
  }
  await app.launch('id');
  await app.open('ChatWithUsScreen');

  await app.button('More options').click();
  await app.receive('back', undefined);
  await expect(page.getByRole('menu')).toBeHidden();
  await app.expectRoute('ChatWithUsScreen');

  await sandbox.fail('/sdk/branch/links', { times: 1 });
  await share();
  await sandbox.received('/sdk/branch/links');
  await share();
  await expect
    .poll(() => app.sent('shareSheet'))
    .toEqual([{ title: 'Share URL', message: expect.stringContaining('/sdk/branch/l/') }]);
});
