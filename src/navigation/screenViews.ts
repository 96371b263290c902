import { analyticsLogger } from '@/analytics/analyticsLogger';
import { branchEventPageview } from '@/analytics/branchEvents/pageview';
import { crashlytics } from '@/platform/crashlytics';
import type { Country } from '@/types/session';

const ATTRIBUTED_ROUTES = ['CampaignScreen', 'BrandsScreen'];

/** Tells analytics, crash reporting and attribution that a route has come to the front. */
export function reportScreenView(name: string, country: Country | null, isFirst: boolean) {
  analyticsLogger.logCurrentScreen(name);
  crashlytics.log(`${isFirst ? 'App' : name} mounted.`);
  if (ATTRIBUTED_ROUTES.includes(name)) branchEventPageview(name, country);
}
