import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { BaseModal, GlobalButton, LocationRequest, type Sheet, Text, useSheet } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing } from '@/theme';

const TEXTS = {
  title: 'MODAL_ALLOW_LOCATION_TITLE',
  subtitle: 'MODAL_ALLOW_LOCATION_BODY',
  button: 'Allow Location',
} as const;

function ModalAllowLocation({ sheet, onPress }: { sheet: Sheet; onPress: () => void }) {
  const navigation = useNavigation();
  const { availableStoreList } = useStores();

  function allow() {
    sheet.close();
    onPress();
  }

  // Without a current store, the store page passes on to the picker.
  function pickByHand() {
    sheet.close();
    availableStoreList.setCurrentStore(null);
    navigation.navigate('TavrineStoreScreen');
  }

  return (
    <BaseModal innerRef={sheet.ref} enableDynamicSizing bottomSafeAreaHeight>
      <LocationRequest
        picture={svgIcons.ALLOW_LOCATION_MODAL_ILLUSTRATION}
        texts={TEXTS}
        onPress={allow}
        onClose={sheet.close}
      />
      <View style={styles.byHand}>
        <Text type="textBaseSmall">{t('MODAL_ALLOW_LOCATION_TEXT_BUTTON_1')}</Text>
        <Pressable role="button" hitSlop={12} onPress={pickByHand}>
          <Text type="textBaseBold" style={styles.link}>
            {t('MODAL_ALLOW_LOCATION_TEXT_BUTTON_2')}
          </Text>
        </Pressable>
      </View>
    </BaseModal>
  );
}

/** Opens the sheet from which the user allows the location, or picks a store by hand. */
export function AllowLocationButton({ label, onAllow }: { label: string; onAllow: () => void }) {
  const sheet = useSheet();
  return (
    <View style={styles.holder}>
      <GlobalButton label={label} buttonStyle={styles.button} onPress={sheet.present} />
      <ModalAllowLocation sheet={sheet} onPress={onAllow} />
    </View>
  );
}

const styles = StyleSheet.create({
  holder: { alignSelf: 'flex-start' },
  button: { paddingHorizontal: CustomSpacing(16) },
  byHand: {
    alignItems: 'center',
    gap: CustomSpacing(6),
    margin: CustomSpacing(16),
    marginBottom: 0,
    paddingTop: CustomSpacing(16),
    borderTopWidth: 1,
    borderTopColor: Colors.NEUTRAL_300,
  },
  link: { color: Colors.BUTTON_RED },
});
