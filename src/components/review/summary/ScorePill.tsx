import { StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing } from '@/theme';
import { RatingStar } from '../../RatingStar/RatingStar';

export const ScorePill = ({ rating, showColoredStar }: { rating: number; showColoredStar?: boolean }) => (
  <View style={styles.pill}>
    <RatingStar isSingleStar rating={rating} showColoredStar={showColoredStar} ratingText={styles.score} />
  </View>
);

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: CustomSpacing(10),
    paddingVertical: CustomSpacing(4),
    borderRadius: CustomSpacing(20),
    backgroundColor: Colors.NEUTRAL_100,
  },
  score: { marginLeft: CustomSpacing(4) },
});
