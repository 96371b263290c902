import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Divider, LoadingOverlay, Spacer } from '@/components';
import { useOwnTopic } from '@/hooks/useOwnTopic';
import { t } from '@/i18n';
import { ReviewCounts } from '@/stores/review/lists/ReviewCounts';
import { useStores } from '@/stores/useStores';
import { Colors } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { DetailProductMostRelevantReviews } from '../highlights/DetailProductMostRelevantReviews';
import { DetailProductReviewTabSection } from '../tabs/DetailProductReviewTabSection';
import { BuyingBox } from './BuyingBox';
import { ItemHeader } from './ItemHeader';

/** One member of a pack, which can also be bought by itself. */
export const QuickViewScreen = observer(({ route }: ScreenProps<'QuickViewScreen'>) => {
  const { data } = route.params;
  const { reviewStore, shopStore } = useStores();
  const counts = useOwnTopic(reviewStore, 'counts', () => new ReviewCounts());

  return (
    <View style={styles.page}>
      <ScrollView key={data.id}>
        <ItemHeader data={data} />
        {data.classification === 'sellable_products' && <BuyingBox id={data.id} />}
        <Divider size={8} />
        <DetailProductReviewTabSection data={data} excludedKey={['rating']} />
        <Divider size={8} />
        <DetailProductMostRelevantReviews
          product={data}
          counts={counts}
          orientation="vertical"
          title={t('MOST HELPFUL REVIEWS').toUpperCase()}
        />
        <Spacer bottomSafeAreaHeight />
      </ScrollView>
      <LoadingOverlay full show={shopStore.bag.updateCartLoading} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
});
