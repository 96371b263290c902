import { CategoryList } from './CategoryList';
import { Inbox } from './Inbox';
import { OrderTracking } from './OrderTracking';
import { Preferences } from './Preferences';
import { withReviewableLines } from './reviewableLines';

/** The notification centre: a list for each category, what is unread, preferences and courier tracking. */
export class NotificationStore {
  readonly pesanan = new CategoryList(withReviewableLines);
  readonly promo = new CategoryList();
  readonly event = new CategoryList();
  readonly info = new CategoryList();
  readonly inbox = new Inbox();
  readonly preferences = new Preferences();
  readonly tracking = new OrderTracking();
}
