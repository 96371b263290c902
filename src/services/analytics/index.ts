import { API_ANALYTIC_ME } from '@/config/endpoints';
import { repeatablePost } from '@/services/http/make';
import type { AnalyticsSessionEvent } from '@/types/analytics';

export const analyticsService = {
  postAnalyticMe: (body: AnalyticsSessionEvent) => repeatablePost(API_ANALYTIC_ME, body),
};
