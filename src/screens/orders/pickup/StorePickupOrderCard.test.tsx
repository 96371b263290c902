import { renderUi } from '@test/renderUi';
import { screen } from '@testing-library/react-native';
import { StorePickupOrderCard } from './StorePickupOrderCard';

test.each([
  ['Waiting for Refund Details', 1],
  // The order stays a partly refunded one, but a second request would be refused.
  ['Refund Requested', 0],
])('a partial refund in the state "%s" is offered %i times', (refund_state, count) => {
  renderUi(<StorePickupOrderCard data={{ _id: 'order', is_partial_refund: true, refund_state }} />);
  expect(screen.queryAllByRole('button', { name: 'Refund' })).toHaveLength(count);
});
