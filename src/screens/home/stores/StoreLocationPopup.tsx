import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, HStack, Icon, OpenSheet, Text } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, FONT_SIZE, Layout, PAGE_MARGIN } from '@/theme';
import type { Coordinates } from '@/types/offlineStore';

const NEARBY_KM = 1;

/** The name of the store to welcome the user to, once in the app's run. */
function useNearbyStore({ latitude, longitude }: Coordinates) {
  const { availableStoreList: list, shopStore } = useStores();
  const { storePage } = shopStore;
  const [name, setName] = useState<string>();
  const nearest = list.getStoreLocationPositionResponse?.[0];

  useEffect(() => {
    if (list.previousCoords?.latitude === latitude && list.previousCoords.longitude === longitude) return;
    void list.getStoreLocationPositionData({ latitude, longitude });
    list.setPreviousCoords({ latitude, longitude });
  }, [latitude, longitude, list]);

  useEffect(() => {
    // The answer that was held at first is for an earlier position, and has just been cleared.
    if (!nearest || list.getStoreLocationPositionLoading || storePage.isStorePopupOpened) return;
    if ((nearest.distance ?? Infinity) > NEARBY_KM) return;
    storePage.updateStorePopupOpenStatus(true);
    setName(nearest.name);
  }, [nearest, list, storePage]);

  return { name, close: () => setName(undefined) };
}

export const StoreLocationPopup = observer(({ latlong }: { latlong: Coordinates }) => {
  const navigation = useNavigation();
  const { user } = useStores().authStore;
  const { name, close } = useNearbyStore(latlong);
  if (!name) return null;

  function visit() {
    close();
    navigation.navigate('TavrineStoreScreen');
  }

  return (
    <OpenSheet enableDynamicSizing bottomSafeAreaHeight backgroundStyle={styles.tint} onClose={close}>
      <View style={styles.body}>
        <HStack gap={CustomSpacing(8)} alignItems="center">
          <Icon
            xml={svgIcons.LOCATION_PINPOINT_FILLED_ICON}
            width={18}
            height={24}
            fill={Colors.BUTTON_RED}
          />
          <Text role="heading" type="textBaseBold" style={styles.heading}>
            Welcome!
          </Text>
        </HStack>
        <Text style={styles.sentence}>
          <Text type="textBaseBold" style={styles.sentence}>
            {`${(t('STORE_POP_UP_HI') + (user?.first_name ?? '')).trimEnd()}, `}
          </Text>
          {`${t('STORE_POP_UP_AT')} `}
          <Text type="textBaseBold" style={styles.sentence}>{`${name}.`}</Text>
          {` ${t('STORE_POP_UP_RECOMMENDATION')}`}
        </Text>
        <View style={Layout.flexRowBetween}>
          <GlobalButton
            size="xlarge"
            isCapitalize={false}
            label={t('STORE_POP_UP_BUTTON_LABEL')}
            buttonStyle={styles.button}
            labelStyle={styles.label}
            onPress={visit}
          />
          <Icon xml={svgIcons.WELCOME_TAVRINE_STORE} width={184} height={164} />
        </View>
      </View>
    </OpenSheet>
  );
});

const styles = StyleSheet.create({
  tint: { backgroundColor: Colors.ROSSIE_200 },
  body: { gap: CustomSpacing(8), paddingHorizontal: PAGE_MARGIN },
  heading: { fontSize: FONT_SIZE.large },
  sentence: { fontSize: CustomSpacing(15), lineHeight: CustomSpacing(26), color: Colors.BLACK_NEUTRAL_900 },
  button: { zIndex: 1, marginRight: CustomSpacing(-24), paddingHorizontal: CustomSpacing(12) },
  label: { fontSize: FONT_SIZE.regular },
});
