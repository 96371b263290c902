import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, PAGE_MARGIN } from '@/theme';
import type { TroviaProduct } from '@/types/trovia';
import { coverOf } from '@/utils/products';
import { OpenSheet } from '../../BaseModal/OpenSheet';
import { GlobalButton } from '../../GlobalButton/GlobalButton';
import { Image } from '../../Image/Image';
import { RatingStar } from '../../RatingStar/RatingStar';
import { Text } from '../../Text/Text';
import { EarnMore } from '../Points';
import type { PaymentKind } from '../troviaLines';
import { troviaOffer } from '../troviaOffer';
import { Description } from './Description';
import { QuickViewPrice } from './QuickViewPrice';
import { TermAndCondition } from './TermAndCondition';

export interface QuickViewSubject {
  data: TroviaProduct;
  /** A line of a bag or an order brings its own variant text and picture. */
  variation?: string;
  image?: { url?: string };
}

interface QuickViewModalProps extends QuickViewSubject {
  userPoint: number;
  isLoading: boolean;
  handleAddToBag: (kind: PaymentKind) => void;
  onClose: () => void;
}

/** A Trovia product and the ways to pay for it. Open for as long as it is mounted. */
export function QuickViewModal({
  data,
  userPoint,
  isLoading,
  handleAddToBag,
  onClose,
  ...line
}: QuickViewModalProps) {
  const insets = useSafeAreaInsets();
  const offer = troviaOffer(data, userPoint);
  const { variation = offer.variation, image = coverOf(data.images) } = line;
  const { is_in_stock: inStock, review_stats: stats } = data;

  const footer = () => (
    <View style={[styles.footer, { marginBottom: insets.bottom }]}>
      {inStock && offer.isNotEligible && <EarnMore points={offer.missingPoints} />}
      {inStock && offer.isRedeemable && !offer.isNotEligible && (
        <GlobalButton
          size="xlarge"
          label="Redeem with Kivo Points"
          onPress={() => handleAddToBag('redeem')}
        />
      )}
      {inStock && offer.isAddToBag && (
        <GlobalButton
          size="xlarge"
          type={offer.isRedeemable ? 'outline' : 'primary'}
          label="Add To Bag"
          onPress={() => handleAddToBag('addtobag')}
        />
      )}
      {!inStock && <GlobalButton disabled size="xlarge" label="Out of stock" />}
    </View>
  );

  return (
    <OpenSheet
      scrollable
      enableDynamicSizing
      disablePandown
      topInset={insets.top}
      headerParams={{ title: t('QUICK VIEW') }}
      footerButton={footer}
      isLoading={isLoading}
      onClose={onClose}
    >
      <View style={styles.content}>
        <View style={styles.product}>
          <Image source={{ uri: image?.url }} style={[styles.picture, !inStock && styles.soldOut]} />
          <View style={styles.facts}>
            <Text type="brandLabel">{data.brand?.name?.toUpperCase()}</Text>
            <Text>{data.name}</Text>
            {variation ? <Text style={styles.variation}>{variation}</Text> : null}
            <QuickViewPrice {...offer} />
            <RatingStar
              rating={stats?.average_rating ?? 0}
              count={stats?.total_reviews}
              starWidth={13}
              starHeight={13}
              ratingText={styles.rating}
            />
          </View>
        </View>
        {data.description ? <Description html={data.description} /> : null}
        <TermAndCondition />
      </View>
    </OpenSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: CustomSpacing(16), paddingHorizontal: PAGE_MARGIN },
  product: { flexDirection: 'row', gap: CustomSpacing(12) },
  picture: { width: CustomSpacing(100), height: CustomSpacing(100), borderRadius: 8 },
  soldOut: { opacity: 0.5 },
  facts: { flex: 1, alignItems: 'flex-start', gap: CustomSpacing(4) },
  variation: {
    paddingVertical: CustomSpacing(2),
    paddingHorizontal: CustomSpacing(8),
    borderRadius: CustomSpacing(10),
    backgroundColor: Colors.NEUTRAL_200,
    fontSize: FONT_SIZE.small,
  },
  rating: { fontSize: FONT_SIZE.small },
  footer: { gap: CustomSpacing(8), padding: CustomSpacing(16), backgroundColor: Colors.WHITE },
});
