import { StyleSheet, View } from 'react-native';
import { GlobalButton, Image, OpenSheet, Text } from '@/components';
import { t } from '@/i18n';
import { links } from '@/platform/links';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { OfflineStore } from '@/types/offlineStore';
import { mapAddress } from '@/utils/mapAddress';
import { addressLine, coordinatesOf } from '@/utils/offlineStores';
import { DistanceAndHours } from './StoreCard';

export const exactDistance = (km: number) => `${km.toFixed(2)} km`;

function openDirections(store: OfflineStore) {
  const place = coordinatesOf(store);
  const address = store.information?.link_map || (place && mapAddress(place));
  if (address) links.open(address).catch(() => undefined);
}

export const StoreDetailsSheet = ({ store, onClose }: { store: OfflineStore; onClose: () => void }) => (
  <OpenSheet
    enableDynamicSizing
    bottomSafeAreaHeight
    headerParams={{ title: t('Store Details').toUpperCase() }}
    onClose={onClose}
  >
    <View style={styles.content}>
      <Image source={{ uri: store.image }} resizeMode="cover" style={styles.photo} />
      <Text type="baseMediumBold">{store.name}</Text>
      <Text style={styles.address}>{addressLine(store)}</Text>
      <DistanceAndHours
        km={store.distance}
        format={exactDistance}
        hours={store.information?.time_open?.replace(' - ', '-')}
      />
      <GlobalButton size="xlarge" label={t('Directions')} onPress={() => openDirections(store)} />
    </View>
  </OpenSheet>
);

const styles = StyleSheet.create({
  content: { gap: CustomSpacing(12), paddingHorizontal: PAGE_MARGIN },
  photo: { width: '100%', aspectRatio: 2, borderRadius: 4 },
  address: { lineHeight: CustomSpacing(20), textAlign: 'justify' },
});
