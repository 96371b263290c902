import { StyleSheet, View } from 'react-native';
import { CustomSpacing, Layout } from '@/theme';
import { ExpertUserBadge, VerifiedBuyerBadge } from '../../badges/userBadges';
import { RatingStar } from '../../RatingStar/RatingStar';
import { Text } from '../../Text/Text';

interface ScoreLineProps {
  rating?: number | string;
  isExpert?: boolean;
  isVerified?: boolean;
  name?: string;
}

/** Stars and the author's standing at one end, the author's name at the other. */
export const ScoreLine = ({ rating = 0, isExpert, isVerified, name }: ScoreLineProps) => (
  <View style={Layout.flexRowBetween}>
    <View style={styles.score}>
      <RatingStar rating={rating} starWidth={16} starHeight={15} />
      {isExpert ? <ExpertUserBadge /> : isVerified === true && <VerifiedBuyerBadge />}
    </View>
    <Text type="userTitle" numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  score: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(6) },
  name: { flexShrink: 1, marginLeft: CustomSpacing(16) },
});
