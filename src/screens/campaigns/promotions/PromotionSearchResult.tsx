import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { ListSearchPage, LoadFailure, Text, useListSearch } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing } from '@/theme';
import { DailyVouchers } from './DailyVouchers';
import { FeaturedCards } from './FeaturedCards';
import { SectionHeading } from './SectionHeading';
import { ThumbnailRail } from './ThumbnailRail';

const NothingFound = () => <Text style={styles.nothing}>{t('Tidak ada promo yang ditemukan')}</Text>;

export const PromotionSearchResult = observer(() => {
  const { promotions } = useStores().shopStore;
  const topics = useListSearch();
  const { localSearch } = topics;
  const { localSearchPromotionPartners: partnerGroups, localSearchPromotionFeatured: featured } = localSearch;
  const partners = partnerGroups?.payment_promo_page ?? [];

  function search() {
    void localSearch.getPromotionLocalSearchResult({ search: 'partners' }, 'partners');
    void localSearch.getPromotionLocalSearchResult({ search: 'featured' }, 'featured');
  }

  return (
    <ListSearchPage
      {...topics}
      showThreeDots
      screenName="PromotionScreen"
      title="promotion"
      onSearch={search}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <DailyVouchers compact groups={promotions.getPromotionsResponse} />
        <SectionHeading text={t('PARTNER_PROMOTION_TITLE')} />
        {partners.length > 0 && <ThumbnailRail isPartner compact promotions={partners} />}
        {partners.length === 0 && (partnerGroups ? <NothingFound /> : <LoadFailure onRetry={search} />)}
        <SectionHeading text={t('FEATURED_PROMOTION_TITLE')} below={12} />
        {featured?.length ? <FeaturedCards promotions={featured} /> : null}
        {!featured?.length && (featured ? <NothingFound /> : <LoadFailure onRetry={search} />)}
      </ScrollView>
    </ListSearchPage>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: CustomSpacing(16) },
  nothing: { marginVertical: CustomSpacing(80), textAlign: 'center', color: Colors.CHARCOAL_600 },
});
