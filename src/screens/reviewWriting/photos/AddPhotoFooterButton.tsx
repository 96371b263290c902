import { StyleSheet, View } from 'react-native';
import { GlobalButton, Spacer, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { PickedImage } from '@/types/device';
import { SelectedPhotoList } from './SelectedPhotoList';

interface AddPhotoFooterButtonProps {
  imageData: PickedImage[];
  maxImage: number;
  onClearPhoto: (filepath: string) => void;
  onPressNext: () => void;
}

export const AddPhotoFooterButton = ({
  imageData,
  maxImage,
  onClearPhoto,
  onPressNext,
}: AddPhotoFooterButtonProps) => (
  <View style={styles.footer}>
    <View style={styles.row}>
      <Text style={Layout.flex}>{t('ADD_PHOTO_NOTES', { number: maxImage })}</Text>
      <GlobalButton
        label={t('EGIFT_BUTTON_NEXT')}
        disabled={imageData.length === 0}
        buttonStyle={styles.next}
        onPress={onPressNext}
      />
    </View>
    <SelectedPhotoList data={imageData} onClearPhoto={onClearPhoto} />
    <Spacer bottomSafeAreaHeight />
  </View>
);

const styles = StyleSheet.create({
  footer: { paddingLeft: CustomSpacing(16), borderTopWidth: 1, borderColor: Colors.NEUTRAL_200 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(8),
    paddingVertical: CustomSpacing(12),
    paddingRight: CustomSpacing(16),
  },
  next: { paddingHorizontal: CustomSpacing(24) },
});
