import { API_ANALYTIC_ME } from '@/config/endpoints';
import { client } from '@/services/http/client';
import type { AnalyticsSessionEvent } from '@/types/analytics';
import type { ApiResponse } from '@/types/api';

export const analyticsService = {
  postAnalyticMe: (body: AnalyticsSessionEvent) => client.post<ApiResponse>(API_ANALYTIC_ME, body),
};
