import {
  ADD_TO_CART,
  CHECKOUT,
  COMPLETE_REGISTRATION,
  DEFAULT_COUNTRY,
  EVENT_VERSION,
  KIVO_REGISTER,
  PURCHASE,
  PURCHASE_GA,
  REGISTRATION_PAGE,
  SEARCH,
  VIEW_PRODUCT,
  VIEW_PRODUCT_GA,
} from '@/analytics/analyticsHelpers/constants';
import type { AnalyticsProduct } from '@/analytics/analyticsHelpers/product';
import type { AnalyticsOrderPurchase } from '@/analytics/analyticsHelpers/purchase';
import { PARSE_SOURCE, productReferrer } from '@/analytics/analyticsHelpers/routes';
import type { AnalyticsSearchData } from '@/analytics/analyticsHelpers/search';
import { analyticsLogger } from '@/analytics/analyticsLogger';
import { tracker } from '@/analytics/tracker';
import { analyticsService } from '@/services/analytics';
import type { AnalyticsSessionEvent, ProductReferral, UtmValues } from '@/types/analytics';
import type { CartLineRequest, EGiftInfo } from '@/types/cart';
import { currentSession, isGuestMode } from '@/utils/session';
import { readActiveUtm } from './Attribution';

interface ProductView extends ProductReferral {
  eventData: { product: AnalyticsProduct };
}

interface BagAddition extends ProductReferral {
  eventData: { product: AnalyticsProduct | CartLineRequest; cart_id?: string; egift_info?: EGiftInfo };
}

const GUEST = { name: '', user_id: '', gender: '', user_name: '', email: '' };

const country = () => currentSession().country ?? DEFAULT_COUNTRY;

function signedInUser() {
  const { user } = currentSession();
  if (!user) throw new Error('The session has no user record');
  return user;
}

function identity() {
  if (isGuestMode()) return GUEST;
  const { name, _id, gender, user_name, email } = signedInUser();
  return { name, user_id: _id, gender, user_name, email };
}

const post = async (body: Omit<AnalyticsSessionEvent, keyof UtmValues | 'event_version'>) =>
  analyticsService.postAnalyticMe({ ...(await readActiveUtm()), event_version: EVENT_VERSION, ...body });

const postEvent = (name: string, object_type: string, event_data: object) =>
  post({ country: country(), ...identity(), event: { name, referrer: { object_type }, event_data } });

/** The five reports to the retailer's own analytics back end. */
export const sessionEvents = {
  postAnalyticViewProduct: tracker(({ eventData, ...referral }: ProductView) => {
    analyticsLogger.logEvent(VIEW_PRODUCT_GA);
    return postEvent(VIEW_PRODUCT, productReferrer(referral), eventData);
  }),

  postAnalyticAddToCart: tracker(({ eventData, ...referral }: BagAddition) => {
    analyticsLogger.logEvent(ADD_TO_CART);
    return postEvent(ADD_TO_CART, productReferrer(referral), eventData);
  }),

  postAnalyticSearch: tracker(({ source, eventData }: { source?: string; eventData: AnalyticsSearchData }) =>
    postEvent(SEARCH, PARSE_SOURCE(source), eventData),
  ),

  postAnalyticPurchase: tracker(async ({ eventData }: { eventData: AnalyticsOrderPurchase }) => {
    analyticsLogger.logEvent(PURCHASE_GA);
    if (!isGuestMode()) await postEvent(PURCHASE, CHECKOUT, eventData);
  }),

  postAnalyticCompleteRegistration: tracker(async () => {
    analyticsLogger.logEvent(COMPLETE_REGISTRATION);
    if (isGuestMode()) return;
    const user = signedInUser();
    await post({
      name: user.name,
      user_name: user.user_name,
      event: {
        name: COMPLETE_REGISTRATION,
        referrer: { object_type: REGISTRATION_PAGE },
        event_data: {
          user_id: user._id,
          mobile_number: user.phone_no,
          registration_method: KIVO_REGISTER,
          gender: user.gender,
          country: country(),
          first_name: user.first_name,
          last_name: user.last_name,
          email: user.email,
        },
      },
    });
  }),
};
