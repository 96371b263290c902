import { pictureTable } from '../images/pictureTable';

/** Raster icons. Some keys also name a drawing of `svgIcons`, so the two tables stay apart. */
export const iconPictures = pictureTable({
  SHOP_BT_ICON: require('./bottomtab/cart.png'),
  REVIEW_BT_ICON: require('./bottomtab/review.png'),
  SCAN_BT_ICON: require('./bottomtab/scan.png'),
  NEWS_BT_ICON: require('./bottomtab/news.png'),
  PROFILE_BT_ICON: require('./bottomtab/profile.png'),
  ADD_PHOTO_PLACEHOLDER: require('./add-photo-placeholder.png'),
  SHOPPER_REVIEW_BADGE: require('./shopper-review.png'),
  SHOPPER_REVIEW_VN_BADGE: require('./shopper-review-vn.png'),
});
