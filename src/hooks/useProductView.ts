import { useNavigation } from '@react-navigation/native';
import { VIEW_PRODUCT } from '@/analytics/analyticsHelpers/constants';
import { PARSE_PRODUCT } from '@/analytics/analyticsHelpers/product';
import { PARSE_ROUTES } from '@/analytics/analyticsHelpers/routes';
import { facebookViewContent } from '@/analytics/facebookEvents/browsing';
import { useStores } from '@/stores/useStores';
import type { Product, ProductCombination } from '@/types/product';
import type { ProductReferrer } from '@/types/routes/product';

/** Reports the view of a product's variant to our own analytics and to Facebook. */
export function useProductView(referrer: ProductReferrer = {}) {
  const { events } = useStores().trackingStore;
  const navigation = useNavigation();
  const { isPeopleAlsoBuy, isProductRecomended, isProductTrending, isProductPopular, isSearchInitial } =
    referrer;

  return (product: Product, combination?: ProductCombination) => {
    void events.postAnalyticViewProduct({
      isPeopleAlsoBuy,
      isProductRecomended,
      isProductTrending,
      isProductPopular,
      isSearchInitial,
      source: PARSE_ROUTES(navigation.getState()?.routes),
      eventData: { product: PARSE_PRODUCT(product, VIEW_PRODUCT, combination) },
    });
    facebookViewContent(product);
  };
}
