export interface TroviaParams {
  /** The category to select whenever the screen gains focus. */
  id?: string;
  /** From a voucher link, like `voucherId`. */
  categoryId?: string;
  voucherId?: string;
}

export type TroviaRoutes = {
  /** Campaign banners send `params` and `merge`, which the screen does not read. */
  KivoTroviaScreen: (TroviaParams & { params?: object; merge?: boolean }) | undefined;
  KivoTroviaExclusiveProductScreen: undefined;
  MyRewardsScreen: undefined;
  AboutKivoTroviaScreen: undefined;
};
