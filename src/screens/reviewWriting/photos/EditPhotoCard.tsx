import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Image } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions } from '@/theme';

export const EditPhotoCard = ({ image, onEdit }: { image: string; onEdit: (image: string) => void }) => (
  <View>
    <Image source={{ uri: image }} style={styles.photo} />
    <Pressable role="button" aria-label={t('Crop Photo')} style={styles.crop} onPress={() => onEdit(image)}>
      <Icon xml={svgIcons.CROP_ICON} fill={Colors.WHITE} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  photo: {
    width: dimensions.screenWidth,
    height: dimensions.screenWidth,
    backgroundColor: Colors.NEUTRAL_100,
  },
  crop: {
    position: 'absolute',
    right: CustomSpacing(16),
    bottom: CustomSpacing(16),
    padding: CustomSpacing(10),
    borderRadius: CustomSpacing(20),
    backgroundColor: Colors.BLACK_50,
  },
});
