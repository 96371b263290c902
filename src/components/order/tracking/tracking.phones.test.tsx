import { orderId } from '@sandbox/data/orders/knownOrders';
import { renderUi } from '@test/renderUi';
import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import { act, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SheetHandle } from '../../BaseModal/types';
import { TrackOrderSheet } from './TrackOrderSheet';
import { instantTimeline } from './timeline';

test('an instant courier’s report unfolds into the steps it has reached', () => {
  const report = {
    status: 'IN_DELIVERY',
    original_date: 'now',
    courier: { name: 'Budi' },
    timeline: { create: 'booked' },
  };
  const history = [{ to_status: { name: 'Payment accepted' }, created_at: 'paid' }];

  expect(instantTimeline([report], history)).toMatchObject([
    { status: 'IN_DELIVERY', original_date: 'now', driver_name: 'Budi' },
    { status: 'PENDING_PICKUP', original_date: 'booked' },
    { original_date: 'paid' },
  ]);
  expect(instantTimeline([], history)).toEqual([]);
});

test('the sheet shows no other order’s tracking, and never waits for none', async () => {
  const store = await startApp(ACCOUNTS.sari);
  const ref = createRef<SheetHandle>();
  const sheet = (trackId: string, dontFetch: boolean) => (
    <TrackOrderSheet innerRef={ref} close={() => undefined} trackId={trackId} dontFetch={dontFetch} />
  );
  renderUi(sheet(orderId('shippedInstantly'), true), { store });
  act(() => ref.current?.present());
  await screen.findByText('Live tracking');

  await sandbox.fail('/track');
  screen.rerender(sheet(orderId('shipped'), true));
  expect(screen.queryByText('Live tracking')).toBeNull();
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  await act(() => store.NotificationStore.tracking.trackOrderAPI(orderId('shipped'), true));
  expect(screen.queryByText('Live tracking')).toBeNull();
  expect(screen.queryByLabelText('Loading')).toBeNull();

  screen.rerender(sheet(orderId('delivered'), false));
  expect(screen.queryByLabelText('Loading')).toBeNull();
});
