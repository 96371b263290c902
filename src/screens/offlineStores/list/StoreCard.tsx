import { Pressable, StyleSheet, View } from 'react-native';
import { type IconComponent, svgIcons } from '@/assets';
import { Icon, Image, Text } from '@/components';
import { Colors, CustomSpacing, dimensions } from '@/theme';
import type { OfflineStore } from '@/types/offlineStore';
import { unlessDoubleTap } from '@/utils/doubleTap';
import { addressLine } from '@/utils/offlineStores';

type DistanceText = (km: number) => string;

const Fact = ({ icon, children }: { icon: IconComponent; children?: string }) => (
  <View style={styles.fact}>
    <Icon xml={icon} width={14} height={14} fill={Colors.CHARCOAL_400} />
    <Text type="timeLabel" numberOfLines={1}>
      {children}
    </Text>
  </View>
);

export const StoreDistance = ({ km, format }: { km?: number | null; format: DistanceText }) =>
  typeof km === 'number' ? <Fact icon={svgIcons.LOCATION_PINPOINT_ICON}>{format(km)}</Fact> : null;

export const DistanceAndHours = ({
  hours,
  ...distance
}: {
  km?: number | null;
  format: DistanceText;
  hours?: string;
}) => (
  <View style={styles.facts}>
    <StoreDistance {...distance} />
    {hours ? <Fact icon={svgIcons.CLOCK_ICON}>{hours}</Fact> : null}
  </View>
);

interface StoreCardProps {
  data: OfflineStore;
  distanceText: DistanceText;
  handleStorePress: (store: OfflineStore) => void;
}

/** A city that closes above can move the card under a finger that taps twice. */
export const StoreCard = ({ data, distanceText, handleStorePress }: StoreCardProps) => (
  <Pressable role="button" style={styles.card} onPress={unlessDoubleTap(() => handleStorePress(data))}>
    <Image source={{ uri: data.image }} priority="high" resizeMode="cover" style={styles.photo} />
    <View style={styles.texts}>
      <Text type="textBaseBold">{data.name}</Text>
      <Text type="textBaseSmall" numberOfLines={2}>
        {addressLine(data)}
      </Text>
      <DistanceAndHours km={data.distance} format={distanceText} hours={data.information?.time_open} />
    </View>
  </Pressable>
);

const PHOTO = dimensions.screenWidth / 4;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(12) },
  photo: { width: PHOTO, height: PHOTO, borderRadius: 4 },
  texts: { flex: 1, gap: CustomSpacing(8) },
  facts: { flexDirection: 'row', gap: CustomSpacing(12) },
  fact: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: CustomSpacing(4) },
});
