import { t } from '@/i18n';
import type { ReviewWritingRoutes } from '@/types/routes/reviewWriting';
import { bare, leftTitle } from '../header/headerSpec';
import { MAIN_STACKS, type RouteTable } from '../routeEntry';

export const reviewWritingRoutes: RouteTable<ReviewWritingRoutes> = {
  SelectProductScreen: {
    stacks: MAIN_STACKS,
    header: () => leftTitle(t('SELECT_PRODUCT')),
  },
  CombinationScreen: {
    stacks: MAIN_STACKS,
    header: () => leftTitle(t('SELECT_PRODUCT')),
  },
  GiveRatingScreen: {
    stacks: MAIN_STACKS,
    header: ({ title, onBackPress }) => leftTitle(title, { onBackPress }),
  },
  WriteReviewScreen: {
    stacks: MAIN_STACKS,
    header: ({ title, onBackPress }) => leftTitle(title, { onBackPress }),
  },
  AddPhotoScreen: {
    stacks: MAIN_STACKS,
    header: () => leftTitle(t('ADD_PHOTO_TITLE')),
  },
  PreviewPhotoListScreen: {
    stacks: MAIN_STACKS,
    header: () => leftTitle(t('PREVIEW_TITLE')),
  },
  CropPhotoScreen: {
    stacks: MAIN_STACKS,
    header: () => leftTitle(t('Crop Photo')),
  },
  FillBeautyProfileScreen: {
    stacks: ['shop', 'review', 'profile'],
    header: () => bare(),
  },
};
