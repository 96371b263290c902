import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity } from 'react-native';
import { svgIcons } from '@/assets';
import { useLikeState } from '@/hooks/useLikeState';
import { useSignInGate } from '@/hooks/useSignInGate';
import { t } from '@/i18n';
import { Colors } from '@/theme';
import { Text } from '../Text/Text';
import { FadeInView } from './FadeInView';
import { Icon } from './Icon';

interface IconHelpfullReviewProps {
  /** Called for a member's press; a guest is sent to sign in. */
  onPress?: () => void;
  totalLike?: number | null;
  isLiked?: boolean | null;
  title?: StyleProp<TextStyle>;
  likedText?: StyleProp<TextStyle>;
  iconSize?: number;
}

/** In a recycling list, give it the item's id as `key`: it remembers a press until its properties change. */
export const IconHelpfullReview = memo(function IconHelpfullReview({
  onPress,
  totalLike,
  isLiked,
  title,
  likedText,
  iconSize = 16,
}: IconHelpfullReviewProps) {
  const { liked, count, toggle } = useLikeState(Boolean(isLiked), totalLike ?? 0);
  const whenSignedIn = useSignInGate();

  const press = () =>
    whenSignedIn(() => {
      onPress?.();
      toggle();
    });

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-selected={liked}
      hitSlop={8}
      style={styles.button}
      onPress={press}
    >
      {liked ? (
        <FadeInView>
          <Icon xml={svgIcons.LIKE_THUMBS_COLORED_ICON} width={16} height={16} fill={Colors.FLAMINGO} />
        </FadeInView>
      ) : (
        <Icon xml={svgIcons.LIKE_THUMBS_ICON} width={iconSize} height={iconSize} />
      )}
      <Text style={[styles.label, title, liked && likedText]}>
        {t('Helpful %s').replace('%s', liked || count > 0 ? `(${count})` : '')}
      </Text>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { color: Colors.CHARCOAL_400 },
});
