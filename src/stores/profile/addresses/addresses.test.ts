import { regionsOf } from '@sandbox/data/regions';
import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import { watchToasts } from '@test/toasts';

const HOME = {
  name: 'Kos',
  contact_person: 'Sari',
  phone: '+6281200000001',
  street1: 'Jl. Mawar 1',
  ...regionsOf('id', 'Tebet'),
};

describe('the address book', () => {
  test('has reloaded when a create or a change ends, and the account follows its default', async () => {
    const { addresses } = (await startApp(ACCOUNTS.sari)).profileStore;
    const defaults = () => addresses.list.filter(({ is_default }) => is_default).map(({ name }) => name);

    await addresses.AddNewAddressData({ params: { ...HOME, is_default: true } });
    expect(defaults()).toEqual(['Kos']);
    await sandbox.received('/api/accounts/user/me');

    const stored = { ...HOME, _id: '', ...addresses.list.at(-1) };
    await addresses.updateAddressData({ id: stored._id, params: { ...stored, name: 'Apartemen' } });
    expect(defaults()).toEqual(['Apartemen']);
    const [change] = await sandbox.requests('PUT /api/public/addresses');
    expect(
      Object.keys(change?.body ?? {}).filter((key) => /^(_id|__v|status|is_deleted|\w+_at)$/.test(key)),
    ).toEqual([]);

    await addresses.setDefaultAddressData({ addressId: addresses.list[1]?._id ?? '' });
    await addresses.deleteAddressData({ id: stored._id });
    await addresses.getAllAddressData();
    expect([addresses.list.length, defaults()]).toEqual([3, ['Kantor']]);
  });

  test('a change whose answer gets lost is found in the book, and not made twice', async () => {
    const { addresses } = (await startApp(ACCOUNTS.sari)).profileStore;
    await addresses.getAllAddressData();
    const [, office] = addresses.list;
    const id = office?._id ?? '';
    const last = { ...HOME, _id: '', ...addresses.list.at(-1) };
    const change = async () => [
      (await addresses.AddNewAddressData({ params: HOME })).status,
      (await addresses.updateAddressData({ id: last._id, params: { ...last, is_default: true } })).status,
      (await addresses.setDefaultAddressData({ addressId: id })).status,
      (await addresses.deleteAddressData({ id })).status,
    ];

    await sandbox.drop('/api/public/address');
    expect(await change()).toEqual(Array(4).fill('rejected'));
    await sandbox.recover();
    for (const method of ['POST', 'PUT', 'DELETE']) await sandbox.lose(`${method} /api/public/address`);
    expect(await change()).toEqual(Array(4).fill('fulfilled'));
  });

  test('an address that was saved unnoticed is not saved again', async () => {
    const { addresses } = (await startApp(ACCOUNTS.sari)).profileStore;
    await addresses.getAllAddressData();
    const save = async () => (await addresses.AddNewAddressData({ params: HOME })).status;
    await sandbox.lose('POST /api/public/address');
    await sandbox.drop('GET /api/public/users/me/addresses');
    expect(await save()).toBe('rejected');
    await sandbox.recover();
    expect(await save()).toBe('fulfilled');
    expect(addresses.list.filter(({ name }) => name === HOME.name)).toHaveLength(1);
  });

  test("a refused write shows the server's message; a failed reload does not fail the write", async () => {
    const { addresses } = (await startApp(ACCOUNTS.dewi)).profileStore;
    const toasts = watchToasts();
    await sandbox.fail('/me/addresses');

    expect((await addresses.AddNewAddressData({ params: { ...HOME, street1: '' } })).status).toBe('rejected');
    expect((await addresses.AddNewAddressData({ params: HOME })).status).toBe('fulfilled');
    expect(toasts()).toEqual(['The address is incomplete']);
  });

  test('the book shows each change even if it fails to load again', async () => {
    const { addresses } = (await startApp(ACCOUNTS.sari)).profileStore;
    await addresses.getAllAddressData();
    const [home, office] = addresses.list.map(({ _id }) => _id);
    await sandbox.fail('/me/addresses');

    await addresses.AddNewAddressData({ params: { ...HOME, is_default: true } });
    const added = { ...HOME, _id: '', ...addresses.list.at(-1) };
    await addresses.updateAddressData({ id: added._id, params: { ...added, name: 'Apartemen' } });
    await addresses.setDefaultAddressData({ addressId: office ?? '' });
    await addresses.deleteAddressData({ id: home ?? '' });
    expect(addresses.list.map(({ name, is_default }) => [name, is_default])).toEqual([
      ['Kantor', true],
      ['Rumah Ibu', false],
      ['Apartemen', false],
    ]);
  });
});

test.each([
  ['id', 'Indonesia', ['Bali', 'Badung', 'Kuta']],
  ['vn', 'Vietnam', ['Cần Thơ', 'Ninh Kiều', 'An Hòa']],
] as const)('the regions of %s are walked from the country down', async (market, name, firstOfEach) => {
  const { countries, regions } = (await startApp(market)).profileStore;
  const first = <Item>(items: Item[] | null) => ({ _id: '', name: '', ...items?.[0] });

  await countries.getCountryData(name);
  await regions.getProvinsiAddData(first(countries.getCountryResponse));
  await regions.getCitiesData({ provinceId: first(regions.getProvinsiAddResponse)._id });
  await regions.getDistrictData(first(regions.getCitiesResponse));

  const levels = [regions.getProvinsiAddResponse, regions.getCitiesResponse, regions.getDistrictResponse];
  expect(levels.map((level) => first(level).name)).toEqual(firstOfEach);
});

test('countries carry their phone rules, and those without any are left out', async () => {
  const { countries, own } = (await startApp(ACCOUNTS.linh)).profileStore;
  await own.refresh('linh');
  await countries.getCountryData();
  expect(countries.getCountryResponse).toMatchObject([
    { name: 'Vietnam', detail: { region_code: 'VN', min_length: 9 } },
  ]);

  await sandbox.answer('/countries', [
    { name: 'None' },
    { name: 'Unknown', phone_code: '+999' },
    { name: 'Japan', phone_code: '+81' },
  ]);
  await countries.getCountryFlagData();
  expect(countries.getCountryFlagResponse?.map(({ name }) => name)).toEqual(['Japan']);
});
