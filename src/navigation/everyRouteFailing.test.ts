import { settle } from '@test/routes/mount';
import { memberOf } from '@test/routes/samples';
import type { Visit } from '@test/routes/visits';
import { flaws, launch, prepareWalk, WALK_TIMEOUT_MS, walk } from '@test/routes/walk';
import { sandbox, startApp } from '@test/sandbox';
import { fireEvent, screen } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import { t } from '@/i18n';

const retries = () => screen.queryAllByText(t('Try again'));

async function retryAll(visit: Visit) {
  await sandbox.recover();
  for (let left = retries().length; left > 0; left -= 1) {
    const [retry] = retries();
    if (retry) fireEvent.press(retry);
    await settle();
  }
  return retries().length > 0 ? ['does not recover on retry'] : flaws(visit);
}

test.each([
  ['every request is answered 500', 'id', () => sandbox.fail('/api/')],
  ['there is no network', 'vn', () => sandbox.drop('/api/')],
] as const)(
  'every route holds when %s, and its retry recovers',
  async (_, market, breakDown) => {
    const visits = await prepareWalk('member', market);
    const toasts = jest.spyOn(Toast, 'show').mockClear();
    const retriable: Visit[] = [];
    await breakDown();
    const store = await launch();

    const findings = await walk(
      visits,
      () => store,
      async (visit) => {
        const found = await flaws(visit);
        if (retries().length > 0) retriable.push(visit);
        const cheers = toasts.mock.calls.filter(([{ type }]) => type !== 'error');
        toasts.mockClear();
        return [...found, ...cheers.map(([{ text1 }]) => `reports "${text1}"`)];
      },
    );
    expect(retriable).not.toEqual([]);

    // Fresh stores each time: what one retry has loaded would spare the next screen its failure.
    const afterRetry = await walk(
      retriable,
      async () => {
        await breakDown();
        const fresh = await startApp(memberOf(market));
        // The home waits for the banners, which the start-up asks for.
        await fresh.shopStore.banners.getAllBannerData();
        return fresh;
      },
      retryAll,
    );
    expect([...findings, ...afterRetry]).toEqual([]);
  },
  WALK_TIMEOUT_MS,
);
