import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, Icon, Overlay, Text } from '@/components';
import { type TextKey, t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';

interface CollectionCreatedSuccessModalProps {
  isVisible: boolean;
  /** "LATER" and the back button. */
  onRequestClose: () => void;
  onConfirm: () => void;
  title?: TextKey;
  message?: TextKey;
  isFromWishlist?: boolean;
}

export function CollectionCreatedSuccessModal({
  isVisible,
  onRequestClose,
  onConfirm,
  title = 'COLLECTION_CREATED',
  message = 'Apakah kamu ingin melihat halaman collection yang baru saja kamu buat?',
  isFromWishlist = false,
}: CollectionCreatedSuccessModalProps) {
  return (
    <Overlay isVisible={isVisible} onRequestClose={onRequestClose}>
      <View style={styles.card}>
        <Icon xml={svgIcons.COLLECTION_CREATED} width={60} height={60} />
        <Text role="heading" type="modalHeading" style={styles.centred}>
          {t(title).toUpperCase()}
        </Text>
        <Text style={styles.centred}>{t(message)}</Text>
        <View style={styles.buttons}>
          <GlobalButton
            type="outline"
            size="large36"
            label={t('LATER')}
            buttonStyle={{ flex: isFromWishlist ? 1 : 43 }}
            onPress={onRequestClose}
          />
          <GlobalButton
            size="large36"
            label={t(isFromWishlist ? 'Yes, now!' : 'VIEW_COLLECTION')}
            buttonStyle={{ flex: isFromWishlist ? 1 : 54 }}
            onPress={onConfirm}
          />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '90%',
    alignItems: 'center',
    gap: CustomSpacing(12),
    padding: CustomSpacing(20),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.WHITE,
  },
  centred: { textAlign: 'center' },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: CustomSpacing(8), marginTop: CustomSpacing(8) },
});
