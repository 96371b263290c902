import type { insider as PhoneInsider } from './insider';
import { recordSent } from './previewBridge';
import { askSandbox } from './sandboxSdk';

const record = (call: string, payload?: unknown) => recordSent(`insider.${call}`, payload);

export const insider: typeof PhoneInsider = {
  init: (partnerName, appGroup) => record('init', { partnerName, appGroup }),
  reinit: (partnerName, appGroup) => record('reinit', { partnerName, appGroup }),
  login: (user) => record('login', user),
  logout: () => record('logout'),
  tagEvent: (name, parameters = {}) => record('event', { name, parameters }),
  handleNotification: (data) => record('handleNotification', data),
  visitHomePage: () => record('visitHomePage'),
  visitListingPage: (taxonomy) => record('visitListingPage', taxonomy),
  visitProductDetailPage: (product) => record('visitProductDetailPage', product),
  visitCartPage: (product) => record('visitCartPage', product),
  itemAddedToCart: (product) => record('itemAddedToCart', product),
  itemRemovedFromCart: (productId) => record('itemRemovedFromCart', productId),
  cartCleared: () => record('cartCleared'),
  itemPurchased: (saleId, product) => record('itemPurchased', { saleId, product }),
  clickSmartRecommendationProduct: (id, product) =>
    record('clickSmartRecommendationProduct', { id, product }),

  getSmartRecommendation(id, locale, currency) {
    record('getSmartRecommendation', { id, locale, currency });
    return askSandbox(`/insider/recommendations/${encodeURIComponent(id)}`);
  },
};
