import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { svgIcons } from '@/assets';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { NewsfeedPost } from '@/types/newsfeed';
import { useSheet } from '../../BaseModal/useSheet';
import { Divider } from '../../Divider/Divider';
import { ShareNewsfeed, type ShareTargetId } from '../../ShareNewsfeed/ShareNewsfeed';
import { ReportPostButton } from '../social/ReportButton';
import { SocialInteraction } from '../social/SocialInteraction';
import { CompactActions } from './CompactActions';
import { NewsfeedEngagementSummary } from './NewsfeedEngagementSummary';
import { OwnerMenu } from './OwnerMenu';
import { kindOf } from './postRules';
import { sharePostLink } from './sharePostLink';

interface NewsfeedFooterProps {
  data: NewsfeedPost;
  handleEdit?: () => void;
  /** For a collection. */
  handleDelete?: () => void;
  /** For a review, whose host builds its own link and picture. */
  handleShare?: (target: ShareTargetId) => void;
  handleInstagramPress?: () => void;
  /** "short" is the single row of a small card. */
  type?: 'short';
  isShortVideo?: boolean;
  hideComment?: boolean;
  hideEngagementDetails?: boolean;
  hideSeparator?: boolean;
  /** Above and below the full action row. */
  space?: number;
  /** Of the owner's menu and the full row's report button. */
  iconSize?: number;
  showToalLikes?: boolean;
  helpFulTextStyle?: StyleProp<TextStyle>;
}

/** The actions that close every post. It has no side padding of its own. */
export const NewsfeedFooter = observer(function NewsfeedFooter({
  data,
  handleEdit,
  handleDelete,
  handleShare,
  handleInstagramPress,
  type,
  isShortVideo,
  hideComment,
  hideEngagementDetails,
  hideSeparator,
  space = 16,
  iconSize = 20,
  showToalLikes,
  helpFulTextStyle,
}: NewsfeedFooterProps) {
  const navigation = useNavigation();
  const { authStore, newsfeedStore } = useStores();
  const shareSheet = useSheet();
  const { _id: id, has_liked, total_likes: totalLikes, total_comments: totalComments, total_reshares } = data;
  const isCompact = type === 'short';
  const hasDetails = !isCompact && !hideEngagementDetails;
  const fill = isShortVideo ? Colors.WHITE : Colors.CHARCOAL_400;

  const onLike = (isWanted: boolean) => newsfeedStore.likes.likeNewsfeed(id, isWanted);
  const onComment = () => navigation.navigate('CommentScreen', { id, totalComments });
  const onShare = kindOf(data).hasShareSheet ? shareSheet.present : () => sharePostLink(data, 'more');
  const shareTo =
    handleShare ?? ((target: ShareTargetId) => sharePostLink(data, target, handleInstagramPress));

  function memberAction() {
    if (!authStore.user) return null;
    if (authStore.user._id === data.owner_id) {
      // Keyed, or a menu left open on a recycled row would edit or delete another post.
      return (
        <OwnerMenu
          key={id}
          post={data}
          onEdit={handleEdit}
          onDeleteCollection={handleDelete}
          {...{ isCompact, iconSize, fill }}
        />
      );
    }
    const look = isCompact ? { icon: svgIcons.REPORT_LIGHT_ICON, gap: 16 } : { size: iconSize };
    return <ReportPostButton post={data} fill={fill} {...look} />;
  }

  return (
    <View>
      {hasDetails && Boolean(totalLikes || totalComments || total_reshares) && (
        <NewsfeedEngagementSummary {...{ data, totalLikes, totalComments }} />
      )}
      {hasDetails && !hideSeparator && <Divider size={1} color={Colors.NEUTRAL_300} />}
      <View style={[Layout.flexRowBetween, !isCompact && { paddingVertical: CustomSpacing(space) }]}>
        {isCompact ? (
          <CompactActions post={data} {...{ isShortVideo, hideComment, onLike, onComment, onShare }} />
        ) : (
          <SocialInteraction
            {...{ id, totalLikes, hideComment, showToalLikes, helpFulTextStyle }}
            hasLiked={has_liked}
            isReview={data.object_type === 'add-review'}
            handleLikePressed={onLike}
            handleCommentPressed={onComment}
            handleSharePressed={onShare}
          />
        )}
        {memberAction()}
      </View>
      <ShareNewsfeed innerRef={shareSheet.ref} close={shareSheet.close} handleIconPressed={shareTo} />
    </View>
  );
});
