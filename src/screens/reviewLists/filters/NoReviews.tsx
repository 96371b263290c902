import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { svgIcons } from '@/assets';
import { EmptyPlaceholder } from '@/components';
import { t } from '@/i18n';
import { Colors } from '@/theme';

const REASONS = {
  noMatch: {
    icon: 'NO_TRUSTED_REVIEW',
    title: 'No Result',
    notes: 'Review yang sesuai dengan filter tersebut\ntidak dapat ditemukan.',
    button: 'reset_filter_review',
  },
  noPhotos: {
    icon: 'NO_IMAGE_REVIEW',
    title: 'No Review With Photo',
    notes: 'Yuk, lengkapi Review-mu dengan\nmembagikan foto produk yang kamu coba!',
    button: 'Add Review',
  },
  noReviews: {
    icon: 'NO_TRUSTED_REVIEW',
    title: 'No Trusted Review',
    notes: 'Habis belanja cantik di Tavrine?\nYuk, bagikan pengalamanmu dan tuliskan Review!',
    button: 'Add Review',
  },
} as const;

interface NoReviewsProps {
  reason: keyof typeof REASONS;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export function NoReviews({ reason, style, onPress }: NoReviewsProps) {
  const { icon, title, notes, button } = REASONS[reason];
  return (
    <EmptyPlaceholder
      useDefaultChild
      useBoldTitle
      icon={svgIcons[icon]}
      label={title}
      notes={t(notes)}
      buttonLabel={t(button)}
      buttonStyle={reason !== 'noMatch' && styles.addReview}
      style={style}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  addReview: { backgroundColor: Colors.BUTTON_RED },
});
