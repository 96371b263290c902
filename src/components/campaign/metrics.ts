/** Height divided by width of the usual pictures. The back office sends no sizes with them. */
export const BANNER_RATIOS = {
  title: 1 / 7,
  strip: 1 / 3,
  category: 2 / 5,
  page: 1 / 2,
  video: 9 / 16,
  voucher: 2 / 3,
  square: 1,
  popUp: 4 / 3,
  product: 3 / 2,
};

export type BannerShape = keyof typeof BANNER_RATIOS;
