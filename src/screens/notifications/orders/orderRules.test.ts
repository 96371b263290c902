import type { NotificationSubject, NotifiedLine } from '@/types/notification';
import { actionOf, reviewSubject } from './orderRules';

const delivered = (classification: string): NotificationSubject => ({
  kivo_state: 'Delivered',
  products: [{ id: 1, is_reviewed: false, classification }],
});

test.each<[NotificationSubject | undefined, string | undefined]>([
  [{ kivo_state: 'Shipped', can_track_order: true, can_package_received_order: false }, 'track'],
  [{ kivo_state: 'Shipped', can_track_order: true }, undefined],
  [{ kivo_state: 'Shipped', can_track_order: true, can_package_received_order: true }, 'confirmReceipt'],
  [delivered('sellable_products'), 'review'],
  [delivered('egift'), undefined],
  [delivered('bundle_virtual'), undefined],
  [{ kivo_state: 'refund', refund_request_status: 'initiated' }, 'refund'],
  [{ kivo_state: 'refund', refund_request_status: 'completed' }, undefined],
  [undefined, undefined],
])('%j offers %s', (order, action) => expect(actionOf(order)).toBe(action));

const size = { id: 's', name: '30 ml' };

test.each<[string, NotifiedLine['combination'], object | null]>([
  ['attributes directly on the variant', { size }, { id: 7, attributes: { size } }],
  [
    'a pack item’s wrapped variant',
    [{ id: 'a', attributes: { size } }],
    { combination: { id: 'a' }, attributes: { size } },
  ],
  ['no variant at all', undefined, { id: 7, attributes: {} }],
  ['several variants', [{ id: 'a' }, { id: 'b' }], null],
])('the product to review, with %s', (_, combination, subject) =>
  expect({ subject: reviewSubject({ id: 7, combination }) }).toMatchObject({ subject }),
);
