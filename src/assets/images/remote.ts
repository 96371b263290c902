import type { ImageRequireSource } from 'react-native';
import { hostedAddress } from './addresses';

/** A picture on the image host (`HIGH`), and the packaged placeholder shown until it arrives (`LOW`). */
export type RemotePicture = { LOW: ImageRequireSource; HIGH: string };

const remote = (LOW: ImageRequireSource, name: string): RemotePicture => ({ LOW, HIGH: hostedAddress(name) });

export const remotePictures = {
  KIVO_LUSTREL_PROFILE: {
    KIVO: remote(require('./kivo-lustrel/kivo-star-profile.png'), 'kivo-star-profile'),
    PELLAR: remote(require('./kivo-lustrel/pellar-star-profile.png'), 'pellar-star-profile'),
    VANTREL: remote(require('./kivo-lustrel/vantrel-star-profile.png'), 'vantrel-star-profile'),
    OSSIDY: remote(require('./kivo-lustrel/ossidy-star-profile.png'), 'ossidy-star-profile'),
  },
  KIVO_POINT_REDEMPTION_IMAGE: {
    ID: remote(require('./kivo-lustrel/kivo-point-redemption-image.png'), 'kivo-point-redemption-image'),
    VN: remote(
      require('./kivo-lustrel/kivo-point-redemption-image-vn.png'),
      'kivo-point-redemption-image-vn',
    ),
  },
  KIVO_LUSTREL_SHADOW_TEXT: remote(
    require('./kivo-lustrel/kivo-lustrel-shadow-text.png'),
    'kivo-lustrel-shadow-text',
  ),
  DEFAULT_KIVO_STAR_BANNER: remote(
    require('./static-ex/default-banner-kivo-star.png'),
    'default-banner-kivo-star',
  ),
  DEFAULT_PELLAR_STAR_BANNER: remote(
    require('./static-ex/default-banner-pellar-star.png'),
    'default-banner-pellar-star',
  ),
  DEFAULT_VANTREL_STAR_BANNER: remote(
    require('./static-ex/default-banner-vantrel-star.png'),
    'default-banner-vantrel-star',
  ),
  DEFAULT_OSSIDY_STAR_BANNER: remote(
    require('./static-ex/default-banner-ossidy-star.png'),
    'default-banner-ossidy-star',
  ),
  DEFAULT_BANNER_PROFILE: remote(require('./static-ex/default-banner-profile.png'), 'default-banner-profile'),
  TROVIA_HEAD_BG_DEFAULT: remote(require('./common/trovia-head-bg.png'), 'trovia-head-bg'),
  BG_MYREWARD_TROVIA: remote(require('./static-ex/default-bg-trovia-reward.png'), 'default-bg-trovia-reward'),
  COLLECTION_COVER: remote(require('./common/collection-cover.png'), 'collection-cover'),
  COLLECTION_ICON_1: remote(require('./common/collection-icon-1.png'), 'collection-icon-1'),
  SCAN_PRODUCT: remote(require('./common/scan-product.png'), 'scan-product'),
  SCAN_QR: remote(require('./common/scan-qr.png'), 'scan-qr'),
  OUR_STORE_BANNER: remote(require('./common/our_store_banner.png'), 'our_store_banner'),
  OUR_STORE_BANNER_VN: remote(require('./common/our_store_banner_vn.png'), 'our_store_banner_vn'),
  GET_MEMBER_BANNER: remote(require('./common/get-member-banner.png'), 'get-member-banner'),
  GET_MEMBER_BANNER_VN: remote(require('./common/get-member-banner-vn.png'), 'get-member-banner-vn'),
  TRUST_REVIEW_POPUP: remote(require('./static-ex/trust-review-popup.png'), 'trust-review-popup'),
  COVER_EXPERT_BANNER: remote(require('./static-ex/cover-expert-banner.png'), 'cover-expert-banner'),
  DEFAULT_YOUR_REVIEW: remote(require('./static-ex/DEFAULT_YOUR_REVIEW.png'), 'DEFAULT_YOUR_REVIEW'),
};
