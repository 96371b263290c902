import { StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { Image, Text } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing } from '@/theme';

export const PublishedHeading = () => (
  <View style={styles.heading}>
    <Image source={images.REVIEW_SUCCESS_STARS} useLoader={false} style={styles.stars} />
    <Text role="heading" type="ratingLabel">
      {t('Review berhasil dipublish')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: CustomSpacing(16) },
  stars: { width: CustomSpacing(99), height: CustomSpacing(80) },
});
