import { sandbox, startApp } from '@test/sandbox';

it('keeps the required version when a later request fails', async () => {
  const { shopStore } = await startApp();
  const ask = () => shopStore.getAppRequiredVersion({ filter: { version: '1.0.0' }, limit: 1 }, 'ios');
  await ask();
  expect(shopStore.requiredAppVersionResponse).toEqual([]);

  await sandbox.answer('/app-versions/ios', [{ version: '1.0.0' }]);
  await ask();
  await sandbox.drop('/app-versions/ios');
  await ask();
  expect(shopStore.requiredAppVersionResponse).toEqual([{ version: '1.0.0' }]);
});
