import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions } from '@/theme';

export const TourReviewContent = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.box}>
    <Text role="heading" type="baseMediumBold" style={styles.pink}>
      {t('Want to write your own review?')}
    </Text>
    <Text style={styles.note}>
      {t('Berikan 5 review untuk berbagai produk yang tersedia di katalog kami untuk dapatkan')}{' '}
      <Text type="textBaseBold">{t('+5 Kivo Points')}</Text>{' '}
      {t('atau review produk yang ada di Recently Bought dan dapatkan')}{' '}
      <Text type="textBaseBold">{t('+20 Kivo Points!')}</Text>!
    </Text>
    <Pressable role="button" hitSlop={12} style={styles.button} onPress={onPress}>
      <Text type="modalHeading" style={styles.pink}>
        OK
      </Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  box: { width: dimensions.screenWidth * 0.9, gap: CustomSpacing(8), padding: CustomSpacing(16) },
  pink: { color: Colors.FLAMINGO_600 },
  note: { lineHeight: CustomSpacing(20) },
  button: { alignSelf: 'flex-end' },
});
