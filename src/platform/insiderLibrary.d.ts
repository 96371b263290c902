// The library ships no types. These describe the part of it that the app calls.

declare module 'react-native-insider' {
  import type Identifier from 'react-native-insider/src/InsiderIdentifier';

  export interface CustomAttributes {
    setCustomAttributeWithString(key: string, value: string): this;
    setCustomAttributeWithInt(key: string, value: number): this;
    setCustomAttributeWithBoolean(key: string, value: boolean): this;
    setCustomAttributeWithArray(key: string, value: string[]): this;
  }

  export interface Product extends CustomAttributes {
    setQuantity(quantity: number): this;
    setShippingCost(cost: number): this;
  }

  export interface User extends CustomAttributes {
    login(identifiers: Identifier): void;
    logout(): void;
    setName(name: string): this;
    setSurname(surname: string): this;
    setGender(gender: number): this;
    setLocale(locale: string): this;
    setEmailOptin(allowed: boolean): this;
    setPushOptin(allowed: boolean): this;
    setLocationOptin(allowed: boolean): this;
    setWhatsappOptin(allowed: boolean): this;
  }

  export interface Event {
    addParameterWithString(key: string, value: string): this;
    addParameterWithInt(key: string, value: number): this;
    addParameterWithDouble(key: string, value: number): this;
    addParameterWithArray(key: string, value: string[]): this;
    build(): void;
  }

  // The optional members exist only in later releases of the library.
  const Insider: {
    init(partnerName: string, appGroup: string, callback: () => void): void;
    reinitWithPartnerName?(partnerName: string, appGroup: string): void;
    registerWithQuietPermission(enabled: boolean): void;
    setActiveForegroundPushView(): void;
    startTrackingGeofence(): void;
    enableIDFACollection(enabled: boolean): void;
    enableIpCollection(enabled: boolean): void;
    enableLocationCollection(enabled: boolean): void;
    enableCarrierCollection(enabled: boolean): void;
    handleNotification(data: object): void;
    getCurrentUser(): User | undefined;
    tagEvent(name: string): Event;
    createNewProduct(
      id: string,
      name: string,
      taxonomy: string[],
      imageUrl: string,
      price: number,
      currency: string,
    ): Product;
    visitHomePage(): void;
    visitListingPage(taxonomy: string[]): void;
    visitProductDetailPage(product: Product): void;
    visitCartPage(products: Product[]): void;
    itemAddedToCart(product: Product): void;
    itemRemovedFromCart(productId: string): void;
    cartCleared(): void;
    itemPurchased(saleId: string, product: Product): void;
    getSmartRecommendation(
      id: number,
      locale: string,
      currency: string,
      callback: (answer: unknown) => void,
    ): void;
    clickSmartRecommendationProduct(id: number, product: Product): void;
  };
  export default Insider;
}

declare module 'react-native-insider/src/InsiderIdentifier' {
  export default class Identifier {
    addEmail(email: string): this;
    addPhoneNumber(phoneNumber: string): this;
    addUserID(id: string): this;
  }
}

declare module 'react-native-insider/src/InsiderGender' {
  const Gender: { Male: number; Female: number };
  export default Gender;
}
