import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity } from 'react-native';
import { svgIcons } from '@/assets';
import { useOptimisticToggle } from '@/hooks/useOptimisticToggle';
import { useSignInGate } from '@/hooks/useSignInGate';
import { t } from '@/i18n';
import { toggleState } from '@/platform/toggleState';
import type { Outcome } from '@/stores/core/request';
import { Colors, touchSlop } from '@/theme';
import { Text } from '../Text/Text';
import { FadeInView } from './FadeInView';
import { Icon } from './Icon';

interface IconHelpfullReviewProps {
  /** Whose mark it is. */
  id: string;
  /** Sends a member's press; a guest is sent to sign in. The mark flips back unless this is fulfilled. */
  onPress: (isWanted: boolean) => Promise<Outcome<unknown>>;
  totalLike?: number | null;
  isLiked?: boolean | null;
  title?: StyleProp<TextStyle>;
  likedText?: StyleProp<TextStyle>;
  iconSize?: number;
}

export const IconHelpfullReview = memo(function IconHelpfullReview({
  id,
  onPress,
  totalLike,
  isLiked,
  title,
  likedText,
  iconSize = 16,
}: IconHelpfullReviewProps) {
  const {
    isOn: liked,
    count,
    toggle,
  } = useOptimisticToggle({ id, value: Boolean(isLiked), count: totalLike ?? 0 });
  const whenSignedIn = useSignInGate();

  const press = () => whenSignedIn(() => toggle(onPress));

  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...toggleState(liked)}
      hitSlop={touchSlop(44, 17)}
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
