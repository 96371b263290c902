import { Pressable, StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { Image, Text } from '@/components';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { parseAddress } from '@/utils/postalAddress';
import type { AddressDraft } from './addressDraft';

interface PinPointBlockProps {
  draft: AddressDraft;
  /** The saved pin lies in the region that the user has just left. */
  isRegionChanged: boolean;
  onPress: () => void;
}

export function PinPointBlock({ draft, isRegionChanged, onPress }: PinPointBlockProps) {
  return (
    <>
      <Text role="heading" type="baseMediumBold" style={styles.title}>
        Pin Point
      </Text>
      <Pressable role="button" style={styles.card} onPress={() => onPress()}>
        <Image source={images.MAP_BG} resizeMode="cover" useLoader={false} style={StyleSheet.absoluteFill} />
        {!isRegionChanged && (
          <>
            <Image source={images.DEFAULT_MARKER} useLoader={false} style={styles.marker} />
            <Text type="textBaseBold" numberOfLines={1} style={Layout.flex}>
              {parseAddress(draft)}
            </Text>
          </>
        )}
        <View style={styles.action}>
          <Text type="textBaseSmallBold">{isRegionChanged ? '+ TAMBAH LOKASI' : 'EDIT'}</Text>
        </View>
      </Pressable>
      {!isRegionChanged && (
        <View style={styles.mapAddress}>
          <Text type="textBaseSmall" style={styles.caption}>
            Alamat Google Maps
          </Text>
          <Text numberOfLines={2}>{draft.address_from_map?.address_full}</Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: CustomSpacing(8) },
  card: {
    ...Layout.flexRowCenter,
    justifyContent: 'center',
    gap: CustomSpacing(12),
    height: CustomSpacing(72),
    paddingHorizontal: CustomSpacing(12),
    overflow: 'hidden',
    borderRadius: CustomSpacing(8),
  },
  marker: { width: CustomSpacing(20), height: CustomSpacing(30) },
  action: {
    paddingVertical: CustomSpacing(7),
    paddingHorizontal: CustomSpacing(12),
    borderWidth: 1,
    borderRadius: CustomSpacing(4),
    borderColor: Colors.BLACK_NEUTRAL_900,
    backgroundColor: Colors.WHITE,
  },
  mapAddress: {
    gap: CustomSpacing(4),
    paddingBottom: CustomSpacing(8),
    borderBottomWidth: 1,
    borderColor: Colors.NEUTRAL_300,
  },
  caption: { color: Colors.CHARCOAL_400 },
});
