import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import { Divider } from '../../Divider/Divider';
import { GlobalButton } from '../../GlobalButton/GlobalButton';
import { Text } from '../../Text/Text';
import { ScorePill } from './ScorePill';

export const EmptyReviewPlaceholder = ({ onAddReview }: { onAddReview?: () => void }) => (
  <View style={styles.block}>
    <View style={Layout.flexRowBetween}>
      <Text style={Layout.flex}>{t('Belum ada review untuk produk ini')}</Text>
      <ScorePill rating={0} showColoredStar />
    </View>
    <Divider size={1} color={Colors.NEUTRAL_300} />
    <View style={styles.invitation}>
      <Text type="textBaseBold">{t('BE_THE_FIRST_TO_REVIEW')}</Text>
      <Text>{t('Habis belanja cantik di Tavrine? Bagikan pengalamanmu!')}</Text>
    </View>
    <GlobalButton type="black" label={t('Add Review')} onPress={onAddReview} />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: CustomSpacing(16), paddingHorizontal: PAGE_MARGIN },
  invitation: { gap: CustomSpacing(4) },
});
