import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { ActionIcon, IconHelpfullReview, ImageProfile, ReportButton, Text } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import { getTimeDifferenceFormat } from '@/utils/dateUtils';
import { MentionText } from './MentionText';
import { type CommentProps, OwnCommentMenu } from './OwnCommentMenu';

export const CommentCard = observer(function CommentCard(props: CommentProps) {
  const { data, parentCommentData } = props;
  const { authStore, newsfeedStore } = useStores();
  const { commentActions } = newsfeedStore;
  const { _id, user } = data;
  const isReply = _id !== parentCommentData._id;
  const viewer = authStore.user;

  return (
    <View role="article" style={[styles.card, isReply && styles.reply]}>
      <ImageProfile
        size="small"
        image={user?.image}
        userLevel={user?.user_level}
        isExpertReviewer={user?.is_expert_reviewer}
      />
      <View style={styles.body}>
        <Text style={styles.text}>
          <Text type="textBaseBold" style={styles.name}>
            {user?.name}
          </Text>{' '}
          <MentionText content={data.content} mentions={data.mentions} />
        </Text>
        <View style={styles.actions}>
          <Text type="timeLabel">
            {data.is_updated ? t('Edited') : getTimeDifferenceFormat(data.created_at)}
          </Text>
          <ActionIcon
            icon={svgIcons.REPLY_ICON}
            label="Reply"
            onPress={() => newsfeedStore.composer.setCommentReplyDetails(parentCommentData)}
          >
            <Text style={styles.action}>Reply</Text>
          </ActionIcon>
          <IconHelpfullReview
            id={_id}
            totalLike={data.total_likes}
            isLiked={data.has_liked}
            title={styles.action}
            onPress={(isWanted) => commentActions.likeCommentMessage(_id, isReply, isWanted)}
          />
          {viewer &&
            (viewer.id === user?.id ? (
              <OwnCommentMenu {...props} />
            ) : (
              <ReportButton
                onReport={(reported_type) => commentActions.reportCommentMessage(_id, { reported_type })}
              />
            ))}
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: CustomSpacing(14),
    paddingTop: CustomSpacing(16),
    paddingHorizontal: PAGE_MARGIN,
  },
  reply: { marginLeft: CustomSpacing(46) },
  body: { flex: 1, gap: CustomSpacing(8) },
  text: { lineHeight: CustomSpacing(20) },
  name: { color: Colors.FLAMINGO_700 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: CustomSpacing(14) },
  action: { fontSize: CustomSpacing(12), color: Colors.CHARCOAL_400 },
});
