export type BagRoutes = {
  /** `source` is "VerifyAccountScreen" on the way back from phone verification. */
  BagScreen: { source?: string } | undefined;
  RedeemVoucherScreen: { shippingCost?: number; isFreeShipping?: boolean } | undefined;
};
