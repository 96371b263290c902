import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BannerButton, BannerPicture, ProductCardButton, Rail } from '@/components';
import { CONTENT_WIDTH, CustomSpacing } from '@/theme';
import type { CampaignSection, SectionBanner } from '@/types/campaign';

interface BlockProps {
  data: CampaignSection;
}

/** Two cards to a screen; a lone one takes the whole width. */
function CardRow({ data, children }: BlockProps & { children: (banner: SectionBanner) => ReactNode }) {
  const width = data.banner?.length === 1 ? CONTENT_WIDTH : (CONTENT_WIDTH - CustomSpacing(12)) / 2;
  return (
    <Rail
      items={data.banner}
      style={styles.row}
      renderItem={(banner) => <View style={[styles.card, { width }]}>{children(banner)}</View>}
    />
  );
}

export const CampaignVoucherBanner = memo(function CampaignVoucherBanner({ data }: BlockProps) {
  return (
    <CardRow data={data}>{(banner) => <BannerPicture banner={banner} shape="voucher" radius={20} />}</CardRow>
  );
});

export const CampaignProductClassBanner = memo(function CampaignProductClassBanner({ data }: BlockProps) {
  return (
    <CardRow data={data}>
      {(banner) => (
        <>
          <BannerButton banner={banner} link="replacing">
            <BannerPicture banner={banner} shape="product" />
          </BannerButton>
          {banner.more_info?.is_direct_addtobag && banner.more_info.product_detail ? (
            <ProductCardButton data={banner.more_info.product_detail} isReview={false} isFlashSale={false} />
          ) : null}
        </>
      )}
    </CardRow>
  );
});

const styles = StyleSheet.create({
  row: { paddingBottom: CustomSpacing(16) },
  card: { gap: CustomSpacing(8) },
});
