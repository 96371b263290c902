import type { CustomAttributes } from 'react-native-insider';
import type { InsiderAttributes, InsiderParameters, InsiderProduct, InsiderUser } from '@/types/trackers';
import { hasAccount } from './accounts';

type Library = typeof import('react-native-insider').default;

// The library never calls back when its own request fails.
const RECOMMENDATION_TIMEOUT_MS = 5000;

function withLibrary(call: (library: Library) => void) {
  if (hasAccount.insider) call(require('react-native-insider').default);
}

function applySettings(library: Library) {
  library.registerWithQuietPermission(false);
  library.setActiveForegroundPushView();
  library.startTrackingGeofence();
  library.enableIDFACollection(false);
  library.enableIpCollection(false);
  library.enableLocationCollection(false);
  library.enableCarrierCollection(false);
}

function setAttributes(target: CustomAttributes, attributes: InsiderAttributes = {}) {
  for (const [key, value] of Object.entries(attributes)) {
    if (typeof value === 'string') target.setCustomAttributeWithString(key, value);
    else if (typeof value === 'number') target.setCustomAttributeWithInt(key, Math.round(value));
    else if (typeof value === 'boolean') target.setCustomAttributeWithBoolean(key, value);
    else if (value) target.setCustomAttributeWithArray(key, value);
  }
}

function createProduct(library: Library, source: InsiderProduct) {
  const { id, name, taxonomy, imageUrl, price, currency, quantity, shippingCost, attributes } = source;
  const product = library.createNewProduct(id, name, taxonomy, imageUrl, price, currency);
  if (quantity !== undefined) product.setQuantity(quantity);
  if (shippingCost !== undefined) product.setShippingCost(shippingCost);
  setAttributes(product, attributes);
  return product;
}

function createIdentifiers({ email, phoneNumber, userId }: InsiderUser['identifiers']) {
  const module: typeof import('react-native-insider/src/InsiderIdentifier') = require('react-native-insider/src/InsiderIdentifier');
  const identifiers = new module.default();
  if (email) identifiers.addEmail(email);
  if (phoneNumber) identifiers.addPhoneNumber(phoneNumber);
  if (userId) identifiers.addUserID(userId);
  return identifiers;
}

function login(library: Library, profile: InsiderUser) {
  const genders: typeof import('react-native-insider/src/InsiderGender') = require('react-native-insider/src/InsiderGender');
  const user = library.getCurrentUser();
  if (!user) return;
  user.login(createIdentifiers(profile.identifiers));
  user.setName(profile.name);
  user.setSurname(profile.surname);
  user.setEmailOptin(profile.optIns.email);
  user.setWhatsappOptin(profile.optIns.whatsapp);
  user.setPushOptin(profile.optIns.push);
  user.setLocationOptin(profile.optIns.location);
  user.setGender(genders.default[profile.gender]);
  user.setLocale(profile.locale);
  setAttributes(user, profile.attributes);
}

function tagEvent(library: Library, name: string, parameters: InsiderParameters) {
  const event = library.tagEvent(name);
  for (const [key, value] of Object.entries(parameters)) {
    if (typeof value === 'string') event.addParameterWithString(key, value);
    else if (typeof value === 'number') event.addParameterWithInt(key, Math.round(value));
    else if (Array.isArray(value)) event.addParameterWithArray(key, value);
    else event.addParameterWithDouble(key, value.decimal);
  }
  event.build();
}

const ignoreAction = () => undefined;

export const insider = {
  init: (partnerName: string, appGroup: string) =>
    withLibrary((library) => {
      library.init(partnerName, appGroup, ignoreAction);
      applySettings(library);
    }),

  reinit: (partnerName: string, appGroup: string) =>
    withLibrary((library) => {
      if (library.reinitWithPartnerName) library.reinitWithPartnerName(partnerName, appGroup);
      else library.init(partnerName, appGroup, ignoreAction);
      applySettings(library);
    }),

  login: (user: InsiderUser) => withLibrary((library) => login(library, user)),

  logout: () => withLibrary((library) => library.getCurrentUser()?.logout()),

  tagEvent: (name: string, parameters: InsiderParameters = {}) =>
    withLibrary((library) => tagEvent(library, name, parameters)),

  handleNotification: (data: object) => withLibrary((library) => library.handleNotification(data)),

  visitHomePage: () => withLibrary((library) => library.visitHomePage()),

  visitListingPage: (taxonomy: string[]) => withLibrary((library) => library.visitListingPage(taxonomy)),

  visitProductDetailPage: (product: InsiderProduct) =>
    withLibrary((library) => library.visitProductDetailPage(createProduct(library, product))),

  visitCartPage: (product: InsiderProduct) =>
    withLibrary((library) => library.visitCartPage([createProduct(library, product)])),

  itemAddedToCart: (product: InsiderProduct) =>
    withLibrary((library) => library.itemAddedToCart(createProduct(library, product))),

  itemRemovedFromCart: (productId: string) =>
    withLibrary((library) => library.itemRemovedFromCart(productId)),

  cartCleared: () => withLibrary((library) => library.cartCleared()),

  itemPurchased: (saleId: string, product: InsiderProduct) =>
    withLibrary((library) => library.itemPurchased(saleId, createProduct(library, product))),

  clickSmartRecommendationProduct: (id: string, product: InsiderProduct) =>
    withLibrary((library) =>
      library.clickSmartRecommendationProduct(Number(id), createProduct(library, product)),
    ),

  /** Insider's answer as it came, or nothing when Insider is off. */
  getSmartRecommendation: (id: string, locale: string, currency: string) =>
    new Promise<unknown>((resolve, reject) => {
      if (!hasAccount.insider) return resolve(undefined);
      const timer = setTimeout(() => reject(new Error('Insider stays silent')), RECOMMENDATION_TIMEOUT_MS);
      withLibrary((library) =>
        library.getSmartRecommendation(Number(id), locale, currency, (answer) => {
          clearTimeout(timer);
          resolve(answer);
        }),
      );
    }),
};
