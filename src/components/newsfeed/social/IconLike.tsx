import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { svgIcons } from '@/assets';
import { useOptimisticToggle } from '@/hooks/useOptimisticToggle';
import { useSignInGate } from '@/hooks/useSignInGate';
import { t } from '@/i18n';
import type { Outcome } from '@/stores/core/request';
import { Colors, CustomSpacing, touchSlop } from '@/theme';
import { FadeInView } from '../../icons/FadeInView';
import { Icon } from '../../icons/Icon';
import { Text } from '../../Text/Text';
import { easeNextLayout } from './easeNextLayout';

interface IconLikeProps {
  /** Whose heart it is. */
  id: string;
  /** Sends a member's press; a guest is sent to sign in. The heart flips back unless this is fulfilled. */
  onPress: (isWanted: boolean) => Promise<Outcome<unknown>>;
  isLiked?: boolean;
  totalLikes?: number;
  showTotalLikes?: boolean;
  iconSize?: number;
  /** To the next action. */
  gap?: number;
  /** White, to be seen over a video. */
  isShortVideo?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  likesText?: StyleProp<TextStyle>;
}

export function IconLike({
  id,
  onPress,
  isLiked = false,
  totalLikes,
  showTotalLikes,
  iconSize = 20,
  gap = 24,
  isShortVideo,
  containerStyle,
  likesText,
}: IconLikeProps) {
  const { isOn, count, toggle } = useOptimisticToggle({ id, value: isLiked, count: totalLikes });
  const whenSignedIn = useSignInGate('user');
  const look = { width: iconSize, height: iconSize, ...(isShortVideo && { fill: Colors.WHITE }) };

  function like() {
    easeNextLayout();
    return toggle(onPress);
  }

  return (
    <View style={[styles.row, containerStyle]}>
      <Pressable
        role="button"
        accessibilityLabel={t(isOn ? 'Unlike' : 'Like')}
        hitSlop={touchSlop(iconSize, iconSize, gap)}
        onPress={() => whenSignedIn(like)}
      >
        {isOn ? (
          <FadeInView>
            <Icon xml={svgIcons.LOVE_LIKED_ICON} {...look} />
          </FadeInView>
        ) : (
          <Icon xml={svgIcons.LIKE_LOVE_ICON} fill={Colors.CHARCOAL_400} {...look} />
        )}
      </Pressable>
      {showTotalLikes && count > 0 && (
        <Text style={[styles.count, isShortVideo && styles.white, likesText]}>{count}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(2) },
  count: { fontSize: CustomSpacing(11), lineHeight: CustomSpacing(13), color: Colors.CHARCOAL_400 },
  white: { color: Colors.WHITE },
});
