import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { images, svgIcons } from '@/assets';
import { GlobalButton, Icon, Image, Text } from '@/components';
import type { DevicePosition } from '@/hooks/useDevicePosition';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import { BLOCK_GAP } from '../metrics';
import { AllowLocationButton } from './AllowLocationButton';
import { Greeting, RefreshLink, StoresLoading } from './parts';
import { useNearestStores } from './useNearestStores';

const REQUESTS = {
  member: { text: 'STORE_LOCATION_NOT_ACTIVE_TEXT', button: 'STORE_LOCATION_NOT_ACTIVE_BUTTON' },
  guest: { text: 'STORE_LOCATION_NOT_ACTIVE_TEXT_NOT_LOGGED_IN', button: 'STORE_LOCATION_ALLOW_BUTTON' },
} as const;

/** A card about the nearest store; after a failed reading of the position, a request for it. */
export const StoreLocationV1 = observer(({ location }: { location: DevicePosition }) => {
  const { user } = useStores().authStore;
  const { stores, isLoading, needsPosition, explore, refresh } = useNearestStores(location);
  const [nearest] = stores;

  if (isLoading) return <StoresLoading />;
  if (nearest) {
    return (
      <View style={styles.card}>
        <Image source={images.SHOP_BG_LOCATION} useLoader={false} style={styles.picture} />
        <View style={styles.words}>
          <Text role="heading" type="baseMediumBold">
            {nearest.name}
          </Text>
          <Greeting name={user?.first_name}>{t('LOCATION_TEXT2')}</Greeting>
          <GlobalButton label={t('CLAIM_NOW')} buttonStyle={styles.button} onPress={() => explore(nearest)} />
        </View>
        <Svg width="100%" height={1}>
          <Line x2="100%" stroke={Colors.ROSSIE_600} strokeWidth={2} strokeDasharray="4 4" />
        </Svg>
        <View style={Layout.flexRowBetween}>
          <Text type="textBaseSmall">{t('LOCATION_TEXT1')}</Text>
          <RefreshLink onPress={refresh} />
        </View>
      </View>
    );
  }
  if (!needsPosition) return null;

  const { text, button } = REQUESTS[user ? 'member' : 'guest'];
  return (
    <View style={styles.card}>
      <View style={styles.badge}>
        <Icon xml={svgIcons.LOCATION_ACCESS} width={72} height={72} />
      </View>
      <View style={styles.words}>
        <Greeting name={user?.first_name}>{t(text)}</Greeting>
        <AllowLocationButton label={t(button)} onAllow={() => location.locate('tap')} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: CustomSpacing(12),
    marginTop: BLOCK_GAP,
    marginHorizontal: PAGE_MARGIN,
    padding: CustomSpacing(16),
    overflow: 'hidden',
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.ROSSIE_300,
  },
  picture: {
    position: 'absolute',
    right: 0,
    bottom: CustomSpacing(44),
    width: CustomSpacing(117),
    height: CustomSpacing(121),
  },
  badge: {
    position: 'absolute',
    right: CustomSpacing(8),
    bottom: CustomSpacing(8),
    padding: CustomSpacing(8),
    borderRadius: CustomSpacing(44),
    backgroundColor: Colors.WHITE,
  },
  words: { width: '70%', gap: CustomSpacing(8) },
  button: { alignSelf: 'flex-start', paddingHorizontal: CustomSpacing(16) },
});
