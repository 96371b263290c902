import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { svgIcons } from '@/assets';
import { useSignInGate } from '@/hooks/useSignInGate';
import { t } from '@/i18n';
import type { Outcome } from '@/stores/core/request';
import { Colors, CustomSpacing } from '@/theme';
import { IconHelpfullReview } from '../../icons/IconHelpfullReview';
import { Text } from '../../Text/Text';
import { ActionIcon } from './ActionIcon';
import { IconLike } from './IconLike';

interface SocialInteractionProps {
  /** The post's id. */
  id: string;
  handleLikePressed: (isWanted: boolean) => Promise<Outcome<unknown>>;
  handleCommentPressed: () => void;
  handleSharePressed: () => void;
  hasLiked?: boolean;
  totalLikes?: number;
  /** "Helpful" in place of the heart, and no comments. */
  isReview?: boolean;
  hideComment?: boolean;
  showToalLikes?: boolean;
  helpFulTextStyle?: StyleProp<TextStyle>;
}

const GAP = 14;

/** Like, comment and share. Only sharing is open to guests. */
export function SocialInteraction({
  id,
  handleLikePressed,
  handleCommentPressed,
  handleSharePressed,
  hasLiked,
  totalLikes = 0,
  isReview,
  hideComment,
  showToalLikes,
  helpFulTextStyle,
}: SocialInteractionProps) {
  const whenSignedIn = useSignInGate('user');
  const like = { id, isLiked: hasLiked, iconSize: 16, gap: GAP, onPress: handleLikePressed };

  return (
    <View style={styles.bar}>
      {isReview ? (
        <IconHelpfullReview
          {...like}
          totalLike={totalLikes}
          title={styles.label}
          likedText={helpFulTextStyle}
        />
      ) : (
        <IconLike {...like} totalLikes={totalLikes} showTotalLikes={showToalLikes} />
      )}
      {!isReview && !hideComment && (
        <ActionIcon
          icon={svgIcons.COMMENT_ICON}
          gap={GAP}
          label={t('Comment')}
          onPress={() => whenSignedIn(handleCommentPressed)}
        />
      )}
      <ActionIcon icon={svgIcons.SHARE_ICON} label={t('Share')} gap={GAP} onPress={handleSharePressed}>
        {isReview && <Text style={styles.label}>Share</Text>}
      </ActionIcon>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(GAP) },
  label: { fontSize: CustomSpacing(12), lineHeight: CustomSpacing(14.4), color: Colors.CHARCOAL_400 },
});
