import { sandbox, startApp } from '@test/sandbox';
import { watchToasts } from '@test/toasts';
import { when } from 'mobx';

it('lists the cards of the e-gift category, and asks for the Vietnamese messages as the web shop', async () => {
  const { egift } = (await startApp('vn')).shopStore;
  await egift.getEGifIDCategory();
  const query = { filter: { 'categories.id': egift.getEGifIDCategoryRsponse } };
  await Promise.all([egift.getEGiftList(query), egift.getMessagesTemplateData()]);
  while (egift.pager.hasMore) await egift.pager.loadMore();

  expect(new Set(egift.pager.items.map(({ classification }) => classification))).toEqual(new Set(['egift']));
  await when(() => !egift.pager.counting);
  expect(egift.getEGiftListResponse).toHaveLength(egift.getEGiftCountProductResponse);
  expect(egift.getMessagesTemplateResponse?.[0]?.message).toContain('sinh nhật');
  expect((await sandbox.requests('egift-templates'))[0]?.headers['vel-platform']).toBe(
    'tavrine-web-vn-desktop',
  );
});

it('a failed upload gives no addresses and says so', async () => {
  const { egiftImages } = (await startApp()).shopStore;
  const toasts = watchToasts();
  await sandbox.fail('pre-signed-url');

  expect(await egiftImages.uploadCardImages('file:///design.jpg', 'file:///card.jpg')).toBeNull();
  expect(toasts()).toEqual(['Failed. Please try again']);
  expect(egiftImages.uploadEGiftToS3Loading).toBe(false);
});
