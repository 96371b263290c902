/*
 * Lists a member's notifications, counts the unread ones by tab, marks them seen and keeps the
 * preferences. Listing, counting and marking all select through askedFor, so a filter narrows the
 * three alike. When preferences are saved, user is written after the body, so the body cannot name
 * another member.
 */
import type { Notification, NotificationPreferences } from '@/types/notification';
import { notificationsOf, preferencesOf, seenNotifications } from '../../data/notifications';
import type { Call, Routes } from '../../kit/call';
import { matching, paged, sorted, without } from '../../kit/list';

const CATEGORIES = ['pesanan', 'promo', 'event', 'info'];

/** Trovia's news are listed under info. */
const tabOf = ({ notification_category }: Notification) =>
  notification_category === 'beauty_trovia' ? 'info' : notification_category;

/** `is_beauty_trovia` is a switch: false leaves Trovia's news out, true does not leave the others out. */
function askedFor({ member, filter }: Call) {
  // These two members are taken out of the filter and handled by hand, since matching would
  // compare them literally.
  const { notification_category: category = 'all', is_beauty_trovia: withTrovia = true } = filter;
  return matching(
    notificationsOf(member),
    without(filter, 'notification_category', 'is_beauty_trovia'),
  ).filter(
    (notification) =>
      ['all', tabOf(notification), notification.notification_category].includes(String(category)) &&
      (withTrovia || !notification.is_beauty_trovia),
  );
}

export const routes: Routes = {
  'GET /users/me/notifications': (call) => paged(sorted(askedFor(call), call.query.sort), call),

  'GET /users/me/notifications/unread/count': (call) => {
    const unread = askedFor(call)
      .filter(({ seen }) => !seen)
      .map(tabOf);
    // Starting from the fixed tabs gives a 0 where nothing is unread. Two unread promos and one
    // Trovia item give promo 2, info 1 and 0 for the others.
    return Object.fromEntries(
      CATEGORIES.map((category) => [category, unread.filter((tab) => tab === category).length]),
    );
  },

  'POST /users/me/notifications/seen': (call) => {
    for (const { _id, seen } of askedFor(call)) if (!seen) seenNotifications.add(_id);
  },

  'GET /users/me/notification-preferences': ({ member }) => preferencesOf(member),

  'PUT /users/me/notification-preferences': (call) =>
    Object.assign(preferencesOf(call.member), call.body<NotificationPreferences>(), {
      user: call.member._id,
    }),
};
