import { t } from '@/i18n';
import type { ProductRoutes } from '@/types/routes/product';
import { leftTitle } from '../header/headerSpec';
import { MAIN_STACKS, type RouteTable } from '../routeEntry';

export const productRoutes: RouteTable<ProductRoutes> = {
  ProductDetailScreen: {
    stacks: [...MAIN_STACKS, 'guest'],
  },
  QuickViewScreen: {
    stacks: ['shop'],
    header: () => leftTitle(t('Quick View')),
  },
  ImageViewerScreen: {
    stacks: ['shop'],
  },
};
