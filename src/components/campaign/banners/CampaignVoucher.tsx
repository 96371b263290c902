import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import type { CampaignSection, SectionBanner } from '@/types/campaign';
import { copyToClipboard } from '@/utils/clipboard';
import { useSheet } from '../../BaseModal/useSheet';
import { GlobalButton } from '../../GlobalButton/GlobalButton';
import { Image } from '../../Image/Image';
import { ModalDetailPromotion } from '../../offers/ModalDetailPromotion';
import { Text } from '../../Text/Text';
import { Rail } from '../Rail';

function VoucherCard({ banner }: { banner: SectionBanner }) {
  const sheet = useSheet();
  const voucher = banner.more_info?.voucher ?? {};
  const code = voucher.voucher_code;

  return (
    <View style={styles.card}>
      <Pressable
        role="button"
        aria-label={voucher.header || banner.title || t('Banner')}
        onPress={sheet.present}
      >
        <Image useCDN resizeMode="stretch" source={{ uri: banner.image?.mobile }} style={styles.picture} />
      </Pressable>
      {code ? (
        <View style={styles.codeRow}>
          <Text type="brandLabel" numberOfLines={1} style={styles.code} onPress={sheet.present}>
            {code.toUpperCase()}
          </Text>
          <GlobalButton
            label="COPY"
            isCapitalize={false}
            size="small"
            hitSlop={12}
            onPress={() => copyToClipboard(code, t('COPIED_TEXT'))}
          />
        </View>
      ) : null}
      <ModalDetailPromotion
        sheet={sheet}
        title={voucher.header}
        description={voucher.description}
        minPurchase={voucher.minimum_purchase}
        periodDate={voucher.promo_period}
        tnc={voucher.tnc}
        voucherCode={code?.toUpperCase()}
      />
    </View>
  );
}

/** A rail of vouchers, each with its code to copy and its terms a tap away. */
export const CampaignVoucher = memo(function CampaignVoucher({
  data,
  topSpace = 24,
}: {
  data: CampaignSection;
  topSpace?: number;
}) {
  return (
    <View style={{ marginTop: CustomSpacing(topSpace) }}>
      <Rail items={data.banner} style={styles.row} renderItem={(banner) => <VoucherCard banner={banner} />} />
    </View>
  );
});

const WIDTH = CustomSpacing(150);
const RADIUS = CustomSpacing(4);

const styles = StyleSheet.create({
  // The top padding is room for the shadow.
  row: { alignItems: 'flex-start', paddingTop: CustomSpacing(2), paddingBottom: CustomSpacing(12) },
  card: {
    width: WIDTH,
    borderRadius: RADIUS,
    backgroundColor: Colors.WHITE,
    boxShadow: `0 1px 3px ${Colors.BLACK_20}`,
  },
  picture: {
    width: WIDTH,
    height: CustomSpacing(100),
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
  },
  codeRow: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8), padding: CustomSpacing(8) },
  code: { flex: 1, fontSize: FONT_SIZE.xs },
});
