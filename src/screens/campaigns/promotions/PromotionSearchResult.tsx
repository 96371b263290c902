import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '@/components';
import { ListSearchPage } from '@/components/search/listSearch/ListSearchPage';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing } from '@/theme';
import { DailyVouchers } from './DailyVouchers';
import { FeaturedCards } from './FeaturedCards';
import { SectionHeading } from './SectionHeading';
import { ThumbnailRail } from './ThumbnailRail';

const NothingFound = () => <Text style={styles.nothing}>{t('Tidak ada promo yang ditemukan')}</Text>;

export const PromotionSearchResult = observer(() => {
  const { localSearch, promotions } = useStores().shopStore;
  const partners = localSearch.localSearchPromotionPartners?.payment_promo_page ?? [];
  const featured = localSearch.localSearchPromotionFeatured ?? [];

  function search() {
    void localSearch.getPromotionLocalSearchResult({ search: 'partners' }, 'partners');
    void localSearch.getPromotionLocalSearchResult({ search: 'featured' }, 'featured');
  }

  return (
    <ListSearchPage showThreeDots screenName="PromotionScreen" title="promotion" onSearch={search}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <DailyVouchers compact groups={promotions.getPromotionsResponse} />
        <SectionHeading text={t('PARTNER_PROMOTION_TITLE')} />
        {partners.length > 0 ? <ThumbnailRail isPartner compact promotions={partners} /> : <NothingFound />}
        <SectionHeading text={t('FEATURED_PROMOTION_TITLE')} below={12} />
        {featured.length > 0 ? <FeaturedCards promotions={featured} /> : <NothingFound />}
      </ScrollView>
    </ListSearchPage>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: CustomSpacing(16) },
  nothing: { marginVertical: CustomSpacing(80), textAlign: 'center', color: Colors.CHARCOAL_600 },
});
