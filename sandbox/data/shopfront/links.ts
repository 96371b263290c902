/*
 * Makes the links that banners and menus carry: a page type and, where the page needs one, a
 * value. The more specific helpers all go through toPage and differ in how they form that value.
 */
import type { BannerLink } from '@/types/banner';
import { type BrandName, brandNamed } from '../catalog/brands';
import { categoryNamed, PROMO_CATEGORY } from '../catalog/categories';

// The app tells the kinds of landing page apart by words in the path: "campaign", "promo", or neither.
export const CAMPAIGN_SLUG = 'glow-festival';
export const BRAND_CAMPAIGN_SLUG = 'lumivra-week';
export const EMPTY_CAMPAIGN_SLUG = 'coming-soon';
export const PROMOTION_SLUG = 'payday-party';

/**
 * Without a value the key is still there, set to undefined.
 */
export const toPage = (page_type: string, value_type?: string): BannerLink => ({ page_type, value_type });

export const toCampaign = (slug: string) => toPage('landing_page', `campaign/${slug}`);

/**
 * The bare slug has neither word in its path, which makes it the third kind of landing page.
 */
export const toPromotion = () => toPage('landing_page', PROMOTION_SLUG);

export const toPromoCategory = () => toPage('landing_page', `promo/${PROMO_CATEGORY.slug}`);

export const toBrand = (name: BrandName) => toPage('product_by_manufacturer', brandNamed(name).slug);

/**
 * Categories are linked by their id, unlike brands and products, which are linked by slug.
 */
export const toCategory = (name: string) => toPage('product_by_category', categoryNamed(name)._id);

export const toProduct = ({ slug }: { slug: string }) => toPage('show_product', slug);
