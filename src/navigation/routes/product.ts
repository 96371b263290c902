import { t } from '@/i18n';
import { ProductDetailScreen } from '@/screens/product/detail/ProductDetailScreen';
import { ImageViewerScreen } from '@/screens/product/ImageViewerScreen';
import { QuickViewScreen } from '@/screens/product/quickView/QuickViewScreen';
import type { ProductRoutes } from '@/types/routes/product';
import { leftTitle } from '../header/headerSpec';
import { type RouteTable, MAIN_AND_GUEST as stacks } from '../routeEntry';

export const productRoutes: RouteTable<ProductRoutes> = {
  ProductDetailScreen: {
    screen: () => ProductDetailScreen,
    stacks,
    isNearHome: true,
  },
  QuickViewScreen: { screen: () => QuickViewScreen, stacks, header: () => leftTitle(t('Quick View')) },
  ImageViewerScreen: { screen: () => ImageViewerScreen, stacks },
};
