import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { useSignInGate } from '@/hooks/useSignInGate';
import { Colors, CustomSpacing, FONT_SIZE, Layout, PAGE_MARGIN } from '@/theme';
import type { Voucher } from '@/types/offers';
import { StoreVoucherDetails } from './StoreVoucherDetails';
import { voucherKind } from './voucherKind';

const TILE = { width: 111, height: 57 };

const PromotionCard = ({ data, onPress }: { data: Voucher; onPress: () => void }) => (
  <Pressable role="button" style={styles.tile} onPress={onPress}>
    {(['PROMO_BACKGROUND', 'PROMO_BORDER'] as const).map((layer) => (
      <View key={layer} style={StyleSheet.absoluteFill}>
        <Icon xml={svgIcons[layer]} {...TILE} />
      </View>
    ))}
    <View>
      <Icon xml={voucherKind(data).icon} width={22} height={22} />
    </View>
    <View style={Layout.flex}>
      <Text type="textBaseBold" numberOfLines={2} style={styles.name}>
        {data.name.toUpperCase()}
      </Text>
      <Text style={styles.link}>See detail</Text>
    </View>
  </Pressable>
);

export function StorePromotions({ data }: { data: Voucher[] | null }) {
  const whenSignedIn = useSignInGate('user');
  const [shown, show] = useState<Voucher>();

  if (!data?.length) return null;
  return (
    <View style={styles.section}>
      <Text role="heading" type="baseMediumBold" style={styles.heading}>
        Promotion for you today
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
        {data.map((voucher) => (
          <PromotionCard
            key={voucher._id}
            data={voucher}
            onPress={() => whenSignedIn(() => show(voucher), { tab: 'Profile', sendGoBack: true })}
          />
        ))}
      </ScrollView>
      {shown && <StoreVoucherDetails data={shown} close={() => show(undefined)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: CustomSpacing(24) },
  heading: { marginHorizontal: PAGE_MARGIN, marginBottom: CustomSpacing(12) },
  tiles: { gap: CustomSpacing(12), paddingHorizontal: PAGE_MARGIN },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(5),
    width: CustomSpacing(TILE.width),
    height: CustomSpacing(TILE.height),
    paddingHorizontal: CustomSpacing(9),
  },
  name: { fontSize: FONT_SIZE.fontSize9 },
  link: {
    marginTop: CustomSpacing(2),
    fontSize: FONT_SIZE.xs,
    color: Colors.BUTTON_RED,
    textDecorationLine: 'underline',
  },
});
