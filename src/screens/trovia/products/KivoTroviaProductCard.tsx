import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EarnMore, GlobalButton, Image, Points, Text, type TroviaAdd, type TroviaOffer } from '@/components';
import { troviaOffer } from '@/components/trovia/troviaOffer';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { TroviaProduct } from '@/types/trovia';
import { withoutEqualEnds } from '@/utils/price';
import { coverOf } from '@/utils/products';

interface KivoTroviaProductCardProps {
  data: TroviaProduct;
  trovia: TroviaAdd;
  style?: StyleProp<ViewStyle>;
}

function CardPrice({ point, price, priceAfterDiscount }: TroviaOffer) {
  return point ? (
    <>
      <Points>{withoutEqualEnds(point)}</Points>
      {priceAfterDiscount ? <Text type="timeLabel">{`Or buy for ${priceAfterDiscount}`}</Text> : null}
    </>
  ) : (
    <>
      <Text type="timeLabel" style={styles.struck}>
        {price}
      </Text>
      <Text type="textBaseBold">{withoutEqualEnds(priceAfterDiscount ?? '')}</Text>
    </>
  );
}

export function KivoTroviaProductCard({ data, trovia, style }: KivoTroviaProductCardProps) {
  const offer = troviaOffer(data, trovia.userPoint);
  const inStock = data.is_in_stock;

  return (
    <View role="group" aria-label={data.name} style={[styles.card, style]}>
      <Pressable
        role="link"
        style={[Layout.flex, styles.stack]}
        onPress={() => trovia.openQuickView({ data })}
      >
        <Image
          source={{ uri: coverOf(data.images)?.url }}
          style={[styles.picture, !inStock && styles.soldOut]}
        />
        <Text type="brandLabel" numberOfLines={1}>
          {data.brand?.name?.toUpperCase()}
        </Text>
        <Text type="textBaseSmall" numberOfLines={2}>
          {data.name}
        </Text>
        {offer.variation ? <Text type="timeLabel">{offer.variation}</Text> : null}
        <CardPrice {...offer} />
      </Pressable>
      <View style={styles.stack}>
        {inStock && offer.isNotEligible && <EarnMore points={offer.missingPoints} />}
        {inStock && offer.isRedeemable && !offer.isNotEligible && (
          <GlobalButton
            type={offer.isAddToBag ? 'primary' : 'outline'}
            label="Redeem"
            hitSlop={ROOM}
            onPress={() => trovia.add(data, 'redeem')}
          />
        )}
        {inStock && offer.isAddToBag && (
          <GlobalButton
            type="outline"
            label="Add To Bag"
            hitSlop={ROOM}
            onPress={() => trovia.add(data, 'addtobag')}
          />
        )}
        {!inStock && <GlobalButton disabled label="Out of stock" />}
      </View>
    </View>
  );
}

const GAP = CustomSpacing(6);
const ROOM = GAP / 2;

const styles = StyleSheet.create({
  card: {
    gap: CustomSpacing(12),
    padding: CustomSpacing(12),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.NEUTRAL_200,
    backgroundColor: Colors.WHITE,
  },
  stack: { flexBasis: 'auto', gap: GAP },
  picture: { alignSelf: 'center', width: CustomSpacing(100), height: CustomSpacing(100) },
  soldOut: { opacity: 0.5 },
  struck: { textDecorationLine: 'line-through' },
});
