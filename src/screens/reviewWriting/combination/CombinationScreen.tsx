import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadFailure, LoadingOverlay, ProgressBar, Spacer } from '@/components';
import { useOwnTopic } from '@/hooks/useOwnTopic';
import { Draft } from '@/stores/review/writing/Draft';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import type { ProductCombination } from '@/types/product';
import { variantText } from '@/utils/variantTexts';
import { ProductReviewSelectedCard } from '../common/ProductReviewSelectedCard';
import { useReviewedProduct } from '../common/useReviewedProduct';
import { CombinationItem } from './CombinationItem';
import { CARD_OVERLAP, CombinationProductHeader } from './CombinationProductHeader';

export const CombinationScreen = observer(({ navigation, route }: ScreenProps<'CombinationScreen'>) => {
  const { id } = route.params;
  const { reviewStore } = useStores();
  const { product, retry } = useReviewedProduct(
    useOwnTopic(reviewStore, 'draft', () => new Draft()),
    id,
  );
  if (retry) return <LoadFailure onRetry={retry} />;
  if (!product) return <LoadingOverlay show full />;

  const choose = (combination: ProductCombination) => {
    reviewStore.startReview({ id: product.id, combination, attributes: combination.attributes });
    navigation.navigate('GiveRatingScreen', { id });
  };

  return (
    <View style={styles.screen}>
      <ProgressBar currentStep={1} />
      <ScrollView bounces={false}>
        <CombinationProductHeader />
        <View style={styles.card}>
          <ProductReviewSelectedCard
            type="combination"
            product={product}
            attributes={variantText(product.default_combination)}
            isVerifiedPurchase={product.default_combination?.is_verified_purchase}
            onChangeProduct={() => navigation.goBack()}
          />
        </View>
        {product.combinations?.map((combination) => (
          <CombinationItem
            key={combination._id ?? combination.id}
            combination={combination}
            onPress={() => choose(combination)}
          />
        ))}
        <Spacer bottomSafeAreaHeight />
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  card: { margin: CustomSpacing(16), marginTop: -CARD_OVERLAP },
});
