import { t } from '@/i18n';
import { CombinationScreen } from '@/screens/reviewWriting/combination/CombinationScreen';
import { WriteReviewScreen } from '@/screens/reviewWriting/form/WriteReviewScreen';
import { AddPhotoScreen } from '@/screens/reviewWriting/photos/AddPhotoScreen';
import { CropPhotoScreen } from '@/screens/reviewWriting/photos/CropPhotoScreen';
import { PreviewPhotoListScreen } from '@/screens/reviewWriting/photos/PreviewPhotoListScreen';
import { SelectProductScreen } from '@/screens/reviewWriting/product/SelectProductScreen';
import { FillBeautyProfileScreen } from '@/screens/reviewWriting/published/FillBeautyProfileScreen';
import { GiveRatingScreen } from '@/screens/reviewWriting/rating/GiveRatingScreen';
import type { ReviewWritingRoutes } from '@/types/routes/reviewWriting';
import { bare, leftTitle } from '../header/headerSpec';
import type { RouteTable } from '../routeEntry';

export const reviewWritingRoutes: RouteTable<ReviewWritingRoutes> = {
  SelectProductScreen: {
    screen: () => SelectProductScreen,
    header: ({ title }) => leftTitle(t('SELECT_PRODUCT'), { detail: title }),
  },
  CombinationScreen: {
    screen: () => CombinationScreen,
    header: ({ title }) => leftTitle(t('SELECT_PRODUCT'), { detail: title }),
  },
  GiveRatingScreen: {
    screen: () => GiveRatingScreen,
    header: ({ isEditReview }) => leftTitle(t(isEditReview ? 'EDIT_RATING_TITLE' : 'GIVE_RATING_TITLE')),
  },
  WriteReviewScreen: {
    screen: () => WriteReviewScreen,
    header: ({ isEditReview }) => leftTitle(t(isEditReview ? 'EDIT_REVIEW_TITLE' : 'WRITE_REVIEW_TITLE')),
  },
  AddPhotoScreen: {
    screen: () => AddPhotoScreen,
    header: () => leftTitle(t('ADD_PHOTO_TITLE')),
  },
  PreviewPhotoListScreen: {
    screen: () => PreviewPhotoListScreen,
    header: () => leftTitle(t('PREVIEW_TITLE'), { flat: true }),
  },
  CropPhotoScreen: {
    screen: () => CropPhotoScreen,
    header: () => leftTitle(t('Crop Photo'), { flat: true }),
  },
  FillBeautyProfileScreen: {
    screen: () => FillBeautyProfileScreen,
    header: () => bare({ flat: true }),
  },
};
