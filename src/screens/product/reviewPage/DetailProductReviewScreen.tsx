import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';
import {
  Divider,
  ErrorPlaceholder,
  InOrder,
  LoadingOverlay,
  PDPHeader,
  Spacer,
  useProductStory,
} from '@/components';
import { useOwnTopic } from '@/hooks/useOwnTopic';
import type { ProductPage } from '@/stores/review/browsing/ProductPage';
import { ReviewCounts } from '@/stores/review/lists/ReviewCounts';
import { useStores } from '@/stores/useStores';
import { Layout } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import type { Product, ProductCombination } from '@/types/product';
import { isAvailable } from '@/utils/products';
import { isVietnam } from '@/utils/session';
import { ProductPageFrame } from '../common/ProductPageFrame';
import { ScanFeedbackCard } from '../common/ScanFeedbackCard';
import { DetailProductMostRelevantReviews } from '../highlights/DetailProductMostRelevantReviews';
import { StoreAvailabilitySection } from '../storeAvailability/StoreAvailabilitySection';
import { DetailProductReviewTabSection } from '../tabs/DetailProductReviewTabSection';
import { DetailProductReviewCombination } from './DetailProductReviewCombination';
import { DetailProductReviewFooterButton } from './DetailProductReviewFooterButton';
import { DetailProductReviewInfo } from './DetailProductReviewInfo';
import { DetailProductReviewPopularProduct } from './DetailProductReviewPopularProduct';
import { reviewFlag, useReviewedProduct } from './useReviewedProduct';
import { useReviewPageActions } from './useReviewPageActions';

type Props = ScreenProps<'DetailProductReviewScreen'>;

export const DetailProductReviewScreen = observer((props: Props) => {
  const { product, productPage, chosen, pick, hasFailed, retry } = useReviewedProduct(props);
  return (
    <ProductPageFrame>
      {hasFailed && <ErrorPlaceholder style={Layout.flex} onPressButton={retry} />}
      {!hasFailed &&
        (product ? (
          <Page route={props.route} {...{ product, productPage, chosen }} onPick={pick} />
        ) : (
          <LoadingOverlay show />
        ))}
    </ProductPageFrame>
  );
});

interface PageProps extends Pick<Props, 'route'> {
  product: Product;
  productPage: ProductPage;
  chosen?: ProductCombination;
  onPick: (combination: ProductCombination) => void;
}

function Page({ route, product, productPage, chosen, onPick }: PageProps) {
  const { isFromScan } = route.params;
  const counts = useOwnTopic(useStores().reviewStore, 'counts', () => new ReviewCounts());
  const current = chosen ?? product.default_combination;
  const { handleIgShare, stage } = useProductStory(product, current);
  const { addReview, addToBag, isAdding } = useReviewPageActions(product, chosen);
  const isInStores = !isVietnam() && current?.is_active_in_tavrine && current.is_active_in_offline_store;

  return (
    <>
      <PDPHeader route={route} handleIgShare={handleIgShare} />
      <ScrollView>
        {current && <DetailProductReviewInfo data={product} combination={current} />}
        <DetailProductReviewCombination
          combination={product.combinations}
          selected={chosen}
          onPress={onPick}
        />
        <Divider size={8} />
        {isInStores && <StoreAvailabilitySection detailProductData={product} combination={chosen} />}
        <DetailProductReviewTabSection data={product} onAddReview={addReview} />
        <InOrder>
          {product.review_stats?.total_reviews ? (
            <>
              <Divider size={8} />
              <DetailProductMostRelevantReviews product={product} counts={counts} side="Review" />
            </>
          ) : null}
          {product.category?.id ? (
            <DetailProductReviewPopularProduct
              productPage={productPage}
              categoryId={product.category.id}
              productId={product._id}
            />
          ) : null}
        </InOrder>
        <Spacer bottomSafeAreaHeight />
      </ScrollView>
      {isFromScan && <ScanFeedbackCard />}
      <DetailProductReviewFooterButton
        availableTavrine={
          isAvailable(product) && current?.is_active_in_tavrine !== false && !current?.is_out_of_stock_tavrine
        }
        isReviewed={current?.is_reviewed}
        showAddReview={!isFromScan || Boolean(product[reviewFlag()])}
        isAdding={isAdding}
        onAddReviewPress={addReview}
        onAddToBagPress={addToBag}
      />
      {stage}
    </>
  );
}
