export type HomeRoutes = {
  ShopScreen:
    | {
        /** A registration link reached a user who cannot use it. */
        showInvalidToast?: boolean;
        /** That link came from a QR invitation. */
        istypeQr?: boolean;
      }
    | undefined;
};
