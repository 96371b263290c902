import { sandbox, startApp } from '@test/sandbox';
import { REVAMP_LOADS } from './homeLoads';

test('a refresh of the campaign home has all its banners before it goes on, so that the slides give way only once', async () => {
  const root = await startApp('vn');
  await sandbox.hold('is_bundle_pack');
  const refresh = REVAMP_LOADS.onRefresh(root);
  await sandbox.received('is_bundle_pack');

  expect(root.shopStore.banners.tavrineExclusiveBannerData).not.toBeNull();
  await sandbox.release();
  await refresh;
});
