import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { Divider, LoadFailure, Page } from '@/components';
import { useOpening } from '@/hooks/useOpening';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing } from '@/theme';
import { BigBanners } from './BigBanners';
import { DailyVouchers } from './DailyVouchers';
import { FeaturedCards } from './FeaturedCards';
import { SectionHeading } from './SectionHeading';
import { ThumbnailRail } from './ThumbnailRail';

export const PromotionScreen = observer(() => {
  const { promotions } = useStores().shopStore;
  const isOpening = useOpening(promotions.getPromotions);
  const groups = promotions.getPromotionsResponse;
  if (isOpening || (!groups && promotions.getPromotionsLoading)) return <Page isOpening />;
  if (!groups && promotions.getPromotionsError) return <LoadFailure onRetry={promotions.getPromotions} />;

  const banners = groups?.big_promotion_banner ?? [];
  const partners = groups?.payment_promo_page ?? [];
  const featured = groups?.partner_bank_promotion ?? [];
  const hasFirstSection = banners.length > 0 || Boolean(groups?.tavrine_voucher_promotion?.length);

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      {banners.length > 0 && <BigBanners promotions={banners} />}
      <DailyVouchers groups={groups} />
      {hasFirstSection && <Divider size={8} />}
      {partners.length > 0 && (
        <>
          <SectionHeading text={t('PARTNER_PROMOTION_TITLE')} above={24} />
          <ThumbnailRail isPartner promotions={partners} />
          <Divider size={8} />
        </>
      )}
      {featured.length > 0 && (
        <>
          <SectionHeading text={t('FEATURED_PROMOTION_TITLE')} above={24} below={24} />
          <FeaturedCards promotions={featured} />
        </>
      )}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  content: { paddingBottom: CustomSpacing(32) },
});
