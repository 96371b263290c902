import { Pressable, StyleSheet } from 'react-native';
import { logBannerClick } from '@/analytics/bannerClick';
import { Image, ModalDetailPromotion, Rail, Text, useSheet } from '@/components';
import { CustomSpacing, dimensions } from '@/theme';
import type { Promotion } from '@/types/banner';
import { pictureOfType } from '@/utils/banners';

interface Look {
  /** A partner's thumbnail has its own picture, and its name under it. */
  isPartner?: boolean;
  /** Among search results. */
  compact?: boolean;
}

function Thumbnail({ promotion, isPartner, compact }: Look & { promotion: Promotion }) {
  const sheet = useSheet();
  const { title, description, images, more_info: terms } = promotion;
  const uri = isPartner ? pictureOfType(promotion, 'featured_banner') : images?.[0]?.url;

  function open() {
    sheet.present();
    logBannerClick();
  }

  return (
    <>
      <Pressable
        role="button"
        aria-label={title}
        style={{ width: WIDTH, gap: CustomSpacing(compact ? 8 : 6) }}
        onPress={open}
      >
        <Image resizeMode="cover" source={{ uri }} style={styles.picture} />
        {isPartner && <Text style={styles.name}>{title}</Text>}
      </Pressable>
      <ModalDetailPromotion
        sheet={sheet}
        title={title}
        description={description}
        minPurchase={terms?.minimum_purchase}
        periodDate={terms?.promo_period}
        tnc={terms?.tnc}
        voucherCode={terms?.voucher_code?.toUpperCase()}
      />
    </>
  );
}

/** Vouchers or partners' offers; each opens its terms. */
export const ThumbnailRail = ({ promotions, ...look }: Look & { promotions: Promotion[] }) => (
  <Rail
    items={promotions}
    style={look.compact ? styles.compact : styles.roomy}
    renderItem={(promotion) => <Thumbnail {...look} promotion={promotion} />}
  />
);

const WIDTH = dimensions.screenWidth / 3;

const styles = StyleSheet.create({
  roomy: { paddingTop: CustomSpacing(16), paddingBottom: CustomSpacing(24) },
  compact: { paddingTop: CustomSpacing(8) },
  picture: { width: WIDTH, aspectRatio: 3 / 2, borderRadius: CustomSpacing(4) },
  name: { textAlign: 'center' },
});
