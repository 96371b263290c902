import { t } from '@/i18n';
import type { DiscoveryRoutes } from '@/types/routes/discovery';
import { capitalizeFirstLetter, capitalizeFirstLetterEachWord } from '@/utils/text';
import { leftTitle, stackTitle } from '../header/headerSpec';
import { REVIEW_SEARCH_MENU } from '../header/rightParts';
import { MAIN_STACKS, type RouteTable } from '../routeEntry';

export const discoveryRoutes: RouteTable<DiscoveryRoutes> = {
  ReviewScreen: {
    stacks: ['shop', 'review'],
  },
  CuratedSelectionScreen: {
    stacks: ['shop', 'review', 'profile'],
    header: ({ title }) => leftTitle(title),
  },
  ExpByCategoriesScreen: {
    stacks: ['shop', 'review', 'profile', 'guest'],
    header: () => leftTitle(t('Shop by Categories')),
    in: { review: { header: () => leftTitle(t('Explore by Categories')) } },
  },
  ExpByBrandsScreen: {
    stacks: ['shop', 'review', 'profile', 'guest'],
    header: () => leftTitle(t('Shop by Brands')),
    in: { review: { header: () => leftTitle(t('Explore by Brands')) } },
  },
  CategoriesScreen: {
    stacks: ['shop', 'review', 'profile'],
    header: (params) =>
      leftTitle(params.title, {
        right: { ...REVIEW_SEARCH_MENU, params, isShowShopByCategories: false, isShowShopByBrands: false },
      }),
  },
  BrandBasedOriginListScreen: {
    stacks: ['shop', 'review', 'profile', 'guest'],
    header: ({ title }) => stackTitle(`Brand from ${capitalizeFirstLetterEachWord(title) ?? ''}`),
    in: {
      review: {
        header: ({ title }) => stackTitle(`Brand for ${capitalizeFirstLetterEachWord(title) ?? ''}`),
      },
    },
  },
  NonCommerceSearchScreen: {
    stacks: ['review'],
  },
  SearchReviewResult: {
    stacks: ['review'],
    header: ({ isSkinConcern, searchValue }) =>
      isSkinConcern ? leftTitle(capitalizeFirstLetterEachWord(searchValue) ?? '') : null,
  },
  ShowAllContent: {
    stacks: ['review'],
    header: ({ type }) => leftTitle(`All ${capitalizeFirstLetter(type) ?? ''}s`),
  },
  SeeAllVideos: {
    stacks: ['review'],
    header: () => leftTitle('All Videos'),
  },
  SeeAllArticles: {
    stacks: ['review'],
    header: () => leftTitle('All Articles'),
  },
  ExpertScreen: {
    stacks: ['review'],
    header: () => leftTitle(t('EXPERT_REVIEW')),
  },
  MeetOurExpertScreen: {
    stacks: ['review'],
    header: () => leftTitle(t('MEET_EXPERTS_TITLE')),
  },
  UserProfileScreen: {
    stacks: MAIN_STACKS,
    header: ({ title }) => leftTitle(title, { right: { type: 'userProfile' } }),
  },
};
