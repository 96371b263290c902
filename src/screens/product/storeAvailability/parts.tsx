import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, StoreAvailabilityBadge, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { OfflineStore } from '@/types/offlineStore';
import { getAvailableStoreStatus, getStorePickupStatus } from '@/utils/storeStock';

export function NearestStore({ store }: { store?: OfflineStore }) {
  if (!store) return null;
  return (
    <View style={styles.lines}>
      <Text type="textBaseBold">{store.name}</Text>
      <View style={styles.row}>
        <StoreAvailabilityBadge type={getAvailableStoreStatus(store)} />
        {getStorePickupStatus(store) && <StoreAvailabilityBadge type="store_pickup" />}
      </View>
    </View>
  );
}

export const LocationPrompt = ({ isRefused, onPress }: { isRefused: boolean; onPress: () => void }) => (
  <View style={styles.row}>
    <Icon xml={svgIcons.LOCATION_ACCESS} width={64} height={64} />
    <View style={[styles.lines, Layout.flex]}>
      <Text type="textBaseSmall">
        {t(
          isRefused
            ? 'STORE_AVAILABILITY_PDP_BODY_ALLOW_LOCATION'
            : 'STORE_AVAILABILITY_PDP_BODY_ENABLE_LOCATION',
        )}
      </Text>
      <Pressable role="button" hitSlop={12} onPress={onPress}>
        <Text type="brandLabel" style={styles.action}>
          {t(
            isRefused ? 'STORE_AVAILABILITY_PDP_ALLOW_LOCATION' : 'STORE_AVAILABILITY_PDP_ENABLE_GPS',
          ).toUpperCase()}
        </Text>
      </Pressable>
    </View>
  </View>
);

/** With `combination` it asks for a variant. */
export const NotesBanner = ({ combination }: { combination?: boolean }) => (
  <View style={[styles.row, styles.banner]}>
    <Text type="textBaseSmall" style={Layout.flex}>
      {t(
        combination
          ? 'Select combination for available store'
          : 'Some items may not be exactly same, availability and price depends on the store.',
      )}
    </Text>
    <Icon xml={svgIcons.BANNER_NOTE_AVAILABILITY} width={64} height={52} />
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: CustomSpacing(8) },
  row: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(12) },
  action: { color: Colors.BUTTON_RED },
  banner: {
    minHeight: CustomSpacing(52),
    paddingLeft: CustomSpacing(12),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.ROSSIE_200,
    overflow: 'hidden',
  },
});
