/*
 * Checks the sandbox's phone frame, and scrolling by mouse, against a running app. The first test
 * drives the page around the iframe, while the other two drive the app through the app fixture and
 * read scroll offsets from the DOM. Launching comes first in each test.
 */
import { categoryNamed } from '@sandbox/data/catalog/categories';
import { drag } from './support/photos';
import { tiles } from './support/productLists';
import { ACCOUNTS, expect, test } from './support/test';

test('the phone frame shows the app beside the demo accounts, and can start it afresh', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await page.goto(`${sandbox.origin}/phone`);

  await expect(page.getByText(ACCOUNTS.sari.email)).toBeVisible();
  await expect(page.frameLocator('iframe[title=Kivo]').locator('#root > *').first()).toBeVisible();

  await page.getByRole('button', { name: 'Reinstall the app' }).click();
  await expect(page.frameLocator('iframe[title=Kivo]').getByText('WELCOME, VESSA!')).toBeVisible();
});

test('the mouse scrolls a grid from its tiles and from its pinned bar, and presses neither', async ({
  app,
  page,
}) => {
  // Reads the offset afresh on each call, so expect.poll can repeat it until the scrolling has
  // settled.
  const position = () =>
    page
      .getByTestId('product-grid')
      .filter({ visible: true })
      .evaluate((grid) => grid.scrollTop);
  const filter = app.text('Filter');
  await app.launch();
  await app.open('ShopCategoryScreen', { ID: categoryNamed('Serum')._id });
  await tiles(page).first().hover();

  await drag(page, filter, 0, -100);
  await expect.poll(position).toBeGreaterThan(50);

  const afterBar = await position();
  await filter.hover();
  await page.mouse.wheel(0, 40);
  await expect.poll(position).toBe(afterBar + 40);

  await drag(page, tiles(page).first(), 0, -60);
  // The 40 of the wheel and the 60 of the drag add up: from 100 the grid goes to 140, then to 200.
  await expect.poll(position).toBe(afterBar + 100);
  await expect(app.button('Apply filter')).toBeHidden();
  await app.expectRoute('ShopCategoryScreen');
});

test('a sheet that is touched while it slides in ends up where a phone has it', async ({ app, page }) => {
  await app.launch(ACCOUNTS.sari);
  await app.button('My QR code').click();
  // scrollIntoView may scroll ancestors of the sheet, so a scrollTop above 0 on one that contains
  // it means the view was shifted.
  const isMoved = await page.getByRole('dialog').evaluate((sheet) => {
    sheet.scrollIntoView();
    return [...document.querySelectorAll('*')].some((view) => view.contains(sheet) && view.scrollTop > 0);
  });
  expect(isMoved).toBe(false);
});
