import type { Market } from '../data/accounts';
import { origin } from '../kit/origin';
import type { Shape } from './shapes';

const picture = (...segments: (string | number)[]) => `${origin()}/pictures/${segments.join('/')}.svg`;

export interface BannerDesign {
  title: string;
  subtitle?: string;
  /** 0 to 359; taken from the title unless given. */
  hue?: number;
  /** 750 by 375 unless given. */
  width?: number;
  height?: number;
  /** The products that stand beside the title; an empty list centres the title. */
  shapes?: Shape[];
  /** White words on a rich colour, in place of dark ones on a pastel. */
  isDeep?: boolean;
  /** The label of a button under the words. */
  action?: string;
  /** Of the corners, for a picture that floats over the page. */
  radius?: number;
  /** The words alone, from the left edge, to lie on another picture. */
  isLettering?: boolean;
}

/** A picture with a title, of any size: banners, pop-ups, vouchers, article and video stills. */
export const bannerPicture = (design: BannerDesign) =>
  picture('banners', Buffer.from(JSON.stringify(design)).toString('base64url'));

/** View 0 is the cover, 1 the product with its box, 2 its texture. */
export const productPicture = (productId: number, variant = 0, view = 0) =>
  picture('products', productId, variant, view);

/** A member's snapshot of a product; each `take` looks different. */
export const reviewPhoto = (productId: number, take = 0) => picture('reviews', productId, take);

export const avatarPicture = (seed: string | number) => picture('avatars', encodeURIComponent(seed));

/** The same face upright, 9 to 16. */
export const portraitPicture = (seed: string | number) => picture('portraits', encodeURIComponent(seed));

/** A wide picture without words, for profiles and collections. */
export const coverPicture = (seed: string | number) => picture('covers', encodeURIComponent(seed));

export const brandLogo = (slug: string) => picture('brands', slug);

/** A square icon, for categories, tags and menus. */
export const categoryTile = (shape: Shape, hue: number) => picture('tiles', shape, hue);

/** A round sample of a skin or hair colour, given as six hexadecimal digits. */
export const swatchPicture = (colour: string) => picture('swatches', colour);

export const flagPicture = (code: string) => picture('flags', code);

export const pickupCodePicture = (orderId: string) => picture('pickup-codes', orderId);

export const framePicture = () => picture('frames', 'special');

/** A generated banner under a slow zoom: four seconds, in VP9, which every Chromium plays. */
export const bannerClip = () => `${origin()}/clips/lipstick.mp4`;

export const shopPage = (market: Market, page: string) =>
  `${origin()}/web/${market === 'vn' ? 'vn.shop' : 'shop'}/${page}`;
