/*
 * Checks that a posted analytics event carries a name and a version, then answers null without
 * storing the event.
 */
import type { AnalyticsSessionEvent } from '@/types/analytics';
import { refuse } from '../../kit/answers';
import type { Routes } from '../../kit/call';

export const routes: Routes = {
  'POST /sessions/me': (call) => {
    const { event, event_version } = call.body<AnalyticsSessionEvent>();
    if (!event?.name || !event_version) refuse(400, 'INVALID_EVENT', 'An event needs a name and a version');
    return null;
  },
};
