import { Pressable, StyleSheet, View } from 'react-native';
import type { IconComponent } from '@/assets';
import { svgIcons } from '@/assets';
import { IconButton, Text } from '@/components';
import { t } from '@/i18n';
import { Modal } from '@/platform/Modal';
import { Colors, CustomSpacing, dimensions, Layout } from '@/theme';
import { unlessDoubleTap } from '@/utils/doubleTap';

interface ProfilePictureModalProps {
  isVisible: boolean;
  selectGalery: () => void;
  selectCamera: () => void;
  /** None for the default picture. */
  removePicture?: () => void;
  onRequestClose: () => void;
}

const Choice = ({ icon, label, onPress }: { icon: IconComponent; label: string; onPress: () => void }) => (
  <IconButton iconSource={icon} spacerSize={12} hitSlop={0} containerStyle={styles.row} onPress={onPress}>
    <Text>{label}</Text>
  </IconButton>
);

export const ProfilePictureModal = ({
  isVisible,
  selectGalery,
  selectCamera,
  removePicture,
  onRequestClose,
}: ProfilePictureModalProps) => (
  <Modal
    transparent
    statusBarTranslucent
    animationType="fade"
    visible={isVisible}
    onRequestClose={onRequestClose}
  >
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={styles.backdrop}
      onPress={unlessDoubleTap(onRequestClose)}
    >
      <View style={styles.card}>
        <Text role="heading" type="baseMediumBold" style={styles.title}>
          {t('PROFILE_PICTURE')}
        </Text>
        <Choice icon={svgIcons.UPLOAD_PHOTO} label={t('CHOOSE_FROM_GALLERY')} onPress={selectGalery} />
        <Choice icon={svgIcons.CAMERA} label={t('TAKE_PHOTO')} onPress={selectCamera} />
        {removePicture && (
          <Choice icon={svgIcons.REMOVE_PHOTO} label={t('REMOVE_PROFILE_PICTURE')} onPress={removePicture} />
        )}
      </View>
    </Pressable>
  </Modal>
);

const styles = StyleSheet.create({
  backdrop: { ...Layout.flexCenterMid, flex: 1, backgroundColor: Colors.BLACK_50 },
  card: {
    width: dimensions.screenWidth - CustomSpacing(35),
    paddingHorizontal: CustomSpacing(16),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.WHITE,
  },
  title: { paddingVertical: CustomSpacing(16) },
  row: { paddingVertical: CustomSpacing(16), borderTopWidth: 1, borderTopColor: Colors.NEUTRAL_200 },
});
