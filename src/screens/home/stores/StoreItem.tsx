import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { HStack, Icon, Image, Text } from '@/components';
import { CONTENT_WIDTH, Colors, CustomSpacing, FONT_SIZE, Layout, PAGE_MARGIN } from '@/theme';
import type { Coordinates, OfflineStore } from '@/types/offlineStore';
import { addressLine, cityOf, distanceTo } from '@/utils/offlineStores';

interface StoreItemProps {
  data: OfflineStore;
  latlong?: Coordinates | null;
  onPress: () => void;
}

export function StoreItem({ data, latlong, onPress }: StoreItemProps) {
  const distance = latlong ? distanceTo(data, latlong)?.toFixed(2) : undefined;
  const whereabouts = [distance && `${distance} Km`, cityOf(data)?.name].filter(Boolean).join(' • ');

  return (
    <View style={styles.card}>
      <View style={styles.window}>
        <Image
          source={{ uri: data.image }}
          resizeMode="cover"
          style={data.image ? styles.zoomed : styles.whole}
        />
      </View>
      <View style={styles.words}>
        <HStack gap={CustomSpacing(8)} alignItems="flex-start">
          <Text type="textBaseBold" numberOfLines={2} style={Layout.flex}>
            {data.name}
          </Text>
          <Pressable role="link" aria-label={`Explore ${data.name}`} hitSlop={12} onPress={onPress}>
            <Text type="textBaseSmallBold" style={styles.explore}>
              Explore
            </Text>
          </Pressable>
        </HStack>
        <Text numberOfLines={2} style={styles.small}>
          {addressLine(data)}
        </Text>
        <HStack gap={CustomSpacing(4)} alignItems="center">
          <Icon
            xml={svgIcons.LOCATION_PINPOINT_FILLED_ICON}
            width={12}
            height={16}
            fill={Colors.BUTTON_RED}
          />
          <View style={styles.pill}>
            <Text numberOfLines={1} style={styles.small}>
              {whereabouts}
            </Text>
          </View>
        </HStack>
      </View>
    </View>
  );
}

const SIDE = CustomSpacing(97);

const styles = StyleSheet.create({
  card: {
    width: CONTENT_WIDTH,
    flexDirection: 'row',
    gap: CustomSpacing(12),
    marginHorizontal: PAGE_MARGIN,
    padding: CustomSpacing(12),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.ROSSIE_300,
  },
  window: { width: SIDE, height: SIDE, overflow: 'hidden', borderRadius: CustomSpacing(4) },
  whole: { width: SIDE, height: SIDE },
  zoomed: { position: 'absolute', top: -SIDE / 2, left: -SIDE / 2, width: 2 * SIDE, height: 2 * SIDE },
  words: { flex: 1, justifyContent: 'space-between' },
  explore: { color: Colors.BUTTON_RED },
  small: { fontSize: FONT_SIZE.fontSize11, color: Colors.CHARCOAL_700 },
  pill: {
    flexShrink: 1,
    paddingVertical: CustomSpacing(3),
    paddingHorizontal: CustomSpacing(8),
    borderRadius: CustomSpacing(12),
    backgroundColor: Colors.WHITE,
  },
});
