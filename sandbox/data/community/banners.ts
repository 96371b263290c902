/*
 * Makes the three banners of the review pages in the market's language. The journal banner links
 * to an article from the market's editorials, so those must be loaded first; the picture is drawn
 * from the title.
 */
import type { Banner } from '@/types/banner';
import { idOf } from '../../kit/random';
import { bannerPicture } from '../../pictures/addresses';
import type { Market } from '../accounts';
import { articlePage, editorials } from './editorials';

const TEXTS: Record<Market, Record<'experts' | 'journal' | 'directory', string>> = {
  id: {
    experts: 'Pilihan para expert',
    journal: 'Panduan untuk pemula',
    directory: 'Kenalan dengan expert kami',
  },
  vn: {
    experts: 'Chuyên gia khuyên dùng',
    journal: 'Cẩm nang cho người mới',
    directory: 'Gặp gỡ chuyên gia',
  },
};

const PHONES = ['mobile-android', 'mobile-ios'];

/**
 * The id comes from the location alone, so use a location once per market. `link` is spread last
 * and can override any field.
 */
function banner(location: string, screen_type: string[], title: string, link: Partial<Banner> = {}) {
  const image = bannerPicture({ title, width: 750, height: location === 'expert-review-page' ? 375 : 200 });
  return { _id: idOf(`banner ${location}`), status: 'active', location, screen_type, title, image, ...link };
}

export function reviewBanners(market: Market) {
  const { experts, journal, directory } = TEXTS[market];
  // The first editorial of this market that has an article; the optional chaining covers a market
  // without one.
  const guide = editorials.find((post) => post.market === market && post.article);
  return [
    banner('expert-choice-banner', PHONES, experts, {
      page_type: 'landing-page',
      more_info: { page_type: 'expert-page' },
    }),
    banner('homepage-review', PHONES, journal, { url: articlePage(guide?.article?.slug) }),
    banner('expert-review-page', ['mobile-web'], directory),
  ];
}
