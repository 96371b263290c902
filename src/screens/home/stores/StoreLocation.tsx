import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Carousel, HStack, Icon, Text, VStack } from '@/components';
import type { DevicePosition } from '@/hooks/useDevicePosition';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import { DEFAULT_NAME } from '@/utils/html';
import { capitalizeFirstLetter } from '@/utils/text';
import { BLOCK_GAP } from '../metrics';
import { DEFAULT_NEAREST_STORE_HTML_TITLE } from '../sections/titleContent';
import { BlockTitle } from '../sections/titles';
import { AllowLocationButton } from './AllowLocationButton';
import { Greeting, RefreshLink, StoresLoading } from './parts';
import { StoreItem } from './StoreItem';
import { useNearestStores } from './useNearestStores';

const REQUESTS = {
  enable: {
    title: 'ENABLE_LOCATION_TITLE',
    text: 'ENABLE_LOCATION_SUBTITLE',
    button: 'ENABLE_LOCATION_BUTTON',
  },
  allow: {
    title: 'REJECTED_LOCATION_TITLE',
    text: 'REJECTED_LOCATION_SUBTITLE',
    button: 'REJECTED_LOCATION_BUTTON',
  },
} as const;

/** A page for each of the five nearest stores; after a failed reading of the position, a request for it. */
export const StoreLocation = observer(({ location }: { location: DevicePosition }) => {
  const { authStore, shopStore } = useStores();
  const { stores, isLoading, needsPosition, explore, refresh } = useNearestStores(location);
  const firstName = authStore.user?.first_name;

  if (isLoading) return <StoresLoading />;
  if (stores.length > 0) {
    return (
      <View style={styles.block}>
        <BlockTitle
          record={shopStore.homeCampaign.nearestStoreSectionData?.homepage_nearest_store?.[0]}
          firstName={firstName}
          defaultHTML={DEFAULT_NEAREST_STORE_HTML_TITLE}
        />
        <VStack gap={CustomSpacing(6)} horizontal={PAGE_MARGIN} bottom={CustomSpacing(12)}>
          <Greeting name={capitalizeFirstLetter(firstName) ?? DEFAULT_NAME}>
            {t('LOCATION_TEXT_NEW')}
          </Greeting>
          <RefreshLink onPress={refresh} />
        </VStack>
        <Carousel
          noAutoScroll
          data={stores}
          maxData={5}
          dotSelectedWidth={CustomSpacing(11)}
          renderItem={({ item }) => (
            <StoreItem data={item} latlong={location.position} onPress={() => explore(item)} />
          )}
        />
      </View>
    );
  }
  if (!needsPosition) return null;

  const { title, text, button } = REQUESTS[location.status === 'refused' ? 'enable' : 'allow'];
  return (
    <View style={[styles.block, styles.request]}>
      <Text role="heading" type="textBaseBold">
        {t(title)}
      </Text>
      <HStack gap={CustomSpacing(12)} alignItems="center">
        <Text type="textBaseSmall" style={Layout.flex}>
          {t(text)}
        </Text>
        <Icon xml={svgIcons.LOCATION_ACCESS} width={64} height={64} />
      </HStack>
      <AllowLocationButton label={t(button)} onAllow={() => location.locate('tap')} />
    </View>
  );
});

const styles = StyleSheet.create({
  block: { marginBottom: CustomSpacing(16) },
  request: {
    marginTop: BLOCK_GAP,
    marginHorizontal: PAGE_MARGIN,
    padding: CustomSpacing(16),
    borderWidth: 1,
    borderColor: Colors.NEUTRAL_300,
    borderRadius: CustomSpacing(8),
  },
});
