import { StyleSheet, View } from 'react-native';
import { GlobalButton, Spacer } from '@/components';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import { RatingRemarks } from './RatingRemarks';

interface ReviewFooterButtonProps {
  label: string;
  disabled?: boolean;
  ratingRemarksValue?: number;
  onPress: () => void;
}

export const ReviewFooterButton = ({ ratingRemarksValue, ...button }: ReviewFooterButtonProps) => (
  <View>
    <RatingRemarks asFooter rating={ratingRemarksValue} />
    <View style={[styles.bar, !ratingRemarksValue && styles.ruled]}>
      <GlobalButton size="xlarge" {...button} />
      <Spacer bottomSafeAreaHeight />
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: { paddingHorizontal: PAGE_MARGIN, paddingTop: CustomSpacing(12), backgroundColor: Colors.WHITE },
  ruled: { borderTopWidth: 1, borderColor: Colors.NEUTRAL_200 },
});
