import { partnerCategoryId } from '@sandbox/data/trovia/partners';
import { startWithBag } from '@test/bag';
import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import { watchToasts } from '@test/toasts';
import { when } from 'mobx';
import { isCartTypeConflict } from './TroviaBag';

const FOOD = { categoriesId: partnerCategoryId('Food & Drink'), sort: 'value_point' };

it('loads the settings once for all callers, then both catalogues page by page', async () => {
  const { kivoTroviaStore: trovia, authStore } = await startApp(ACCOUNTS.sari);
  const onSuccess = jest.fn();
  await Promise.all([authStore.onDeeplinkTrovia({ onSuccess }), trovia.getSettingsData()]);
  await authStore.onDeeplinkTrovia({ onSuccess });
  await trovia.exclusive.pager.loadMore();

  expect(onSuccess).toHaveBeenCalledTimes(2);
  expect(await sandbox.requests('/catalog/settings')).toHaveLength(1);
  expect([trovia.exclusive.products?.length, trovia.exclusive.count, trovia.more.count]).toEqual([
    14, 14, 24,
  ]);
  const prices = trovia.exclusive.pager.items.map(({ value_point_lowest = 0 }) => value_point_lowest);
  expect(prices).toEqual([...prices].sort((a, b) => a - b));
});

it('opens no link without a banner, asks again for one that failed, and holds no list for a catalogue that the user lacks', async () => {
  const { kivoTroviaStore: trovia } = await startApp(ACCOUNTS.mai);
  const callback = jest.fn();
  await sandbox.fail('my_kivo_functional_banner', { times: 1 });
  await trovia.getSettingsData(callback);
  expect(callback).not.toHaveBeenCalled();
  expect([trovia.exclusive.products, trovia.more.products?.length]).toEqual([null, 10]);

  await trovia.getSettingsData(callback, true);
  expect(callback).toHaveBeenCalledTimes(1);
});

it('redeems a voucher, marks it used, and forgets it at sign-out', async () => {
  const app = await startApp(ACCOUNTS.sari);
  const { programs, rewards } = app.kivoTroviaStore;
  const toasts = watchToasts();
  await app.kivoTroviaStore.getSettingsData();
  await programs.getPartershipProgramsData(FOOD);
  const id = programs.pager.items[0]?._id ?? '';
  await programs.redeemVoucherPartnershipData({ id });
  await programs.redeemVoucherPartnershipData({ id });
  expect(app.reviewStore.account.getUsersAccountResponse?.points?.count).toBe(1420);
  expect(toasts()).toEqual(['You have already redeemed this voucher']);

  await rewards.getTroviaHistoryData({ filter: { is_beauty_trovia: true }, sort: '-created_at' });
  await rewards.getAllPartnersVoucherData({ filter: { is_active: true } });
  await rewards.troviaMarkAsUsedData({ id: rewards.vouchers.items[0]?._id ?? '' });
  expect(rewards.getTroviaHistoryResponse?.[0]?.points).toBe(-80);
  expect(rewards.troviaMarkAsUsedResponse?.success).toBe(true);

  await app.authStore.logout();
  expect([
    rewards.getAllPartnersVoucherResponse,
    rewards.getTroviaHistoryResponse,
    programs.redeemVoucherPartnershipResponse,
    app.kivoTroviaStore.more.products,
  ]).toEqual([null, null, null, null]);
  expect(app.kivoTroviaStore.getSettingsResponse).not.toBeNull();
});

it('a return to the vouchers or the history finds the further pages, too', async () => {
  const { programs, rewards } = (await startApp(ACCOUNTS.sari)).kivoTroviaStore;
  await programs.getPartershipProgramsData(FOOD);
  await programs.pager.loadMore();
  await programs.pager.revisit(FOOD);
  await rewards.getTroviaHistoryData();
  await rewards.history.loadMore();
  await rewards.history.revisit({});
  expect([programs.pager.items.length, rewards.history.items.length]).toEqual([12, 20]);
});

it('finds what a redeem and a use led to when their answers get lost, at the next try if need be', async () => {
  const { programs, rewards } = (await startApp(ACCOUNTS.sari)).kivoTroviaStore;
  await programs.getPartershipProgramsData(FOOD);
  const [{ _id: id = '', title } = {}] = programs.pager.items;
  await sandbox.lose('/redeem');
  await sandbox.fail('GET /api/public/partnership-programs', { times: 1 });
  await programs.redeemVoucherPartnershipData({ id });
  expect(programs.redeemVoucherPartnershipResponse).toBeNull();
  await programs.redeemVoucherPartnershipData({ id });
  expect(programs.redeemVoucherPartnershipResponse).toMatchObject({ title, remaining_points: 1420 });
  expect(await sandbox.requests('/redeem')).toHaveLength(1);

  await rewards.getAllPartnersVoucherData({ filter: { is_active: true } });
  await sandbox.lose('PUT /api/public/partner-vouchers');
  await rewards.troviaMarkAsUsedData({ id: rewards.vouchers.items[0]?._id ?? '' });
  expect(rewards.troviaMarkAsUsedResponse?.success).toBe(true);
});

it('leaves a conflict with the bag to the screen, recounts the bag once confirmed, and tells a reward from its twin', async () => {
  const { kivoTroviaStore: trovia, shopStore } = await startWithBag(ACCOUNTS.sari, 'serum', 'cleanser');
  const toasts = watchToasts();
  const callback = jest.fn();
  await trovia.more.load({ sort: 'value_point' });
  const { id = 0, combinations: [variant] = [] } = trovia.more.products?.[0] ?? {};
  const product = {
    id,
    combination_id: variant?._id,
    aurelot_id: variant?.id_aurelot,
    buy_option: 'point',
    quantity: 1,
  } as const;
  const data = { action: 'add', is_beauty_trovia: true, product } as const;

  await trovia.bag.addToBag({ data, callback });
  expect([isCartTypeConflict(trovia.bag.postAddToBagError), toasts(), callback.mock.calls]).toEqual([
    true,
    [],
    [],
  ]);

  await trovia.bag.addToBag({ data: { ...data, is_confirm: true }, callback });
  expect(callback).toHaveBeenCalledTimes(1);
  await when(() => shopStore.counters.getCounterCartResponse === 1);

  // The answer that tells of it gets lost, and the same variant stands there, once, before and after.
  await sandbox.lose('POST /user/me/carts', { times: 2 });
  const bought = { id, combination_id: variant?._id, quantity: 1 };
  const atItsPrice = { action: 'add', is_confirm: true, product: bought } as const;
  expect((await shopStore.bag.updateCartData({ data: atItsPrice })).status).toBe('fulfilled');
  expect((await trovia.bag.addToBag({ data: { ...data, is_confirm: true } })).status).toBe('fulfilled');
});
