import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import {
  GlobalButton,
  IconButton,
  Image,
  NewsfeedEngagementSummary,
  ShareNewsfeed,
  SocialInteraction,
  Text,
  useCollectionPost,
  useSheet,
} from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { Collection } from '@/types/collection';
import type { NewsfeedPost } from '@/types/newsfeed';
import { shareCollection } from '../shareCollection';
import { Description } from './Description';
import { isOwnedBy } from './isOwnedBy';

function FeatureSwitch({ collection: { _id, is_featured } }: { collection: Collection }) {
  const { collectionEditor } = useStores().newsfeedStore;
  return (
    <GlobalButton
      type={is_featured ? 'primary' : 'outline'}
      size="medium"
      icon={is_featured ? svgIcons.WHITE_CHECK_MARK : svgIcons.RED_CHECK_MARK}
      iconWidth={12}
      iconHeight={12}
      label={t(is_featured ? 'FEATURED' : 'set as feature')}
      onPress={() => collectionEditor.updateCollectionFeature(_id, { is_featured: !is_featured })}
    />
  );
}

export const CollectionDetails = observer(
  ({ data, collection }: { data: NewsfeedPost; collection: Collection }) => {
    const navigation = useNavigation();
    const { authStore, newsfeedStore } = useStores();
    const shareSheet = useSheet();
    const { handlers, overlays } = useCollectionPost(
      data,
      {
        title: t('DELETE_CONTENT_TITLE'),
        message: t('DELETE_CONTENT_DESCRIPTION'),
        actionLabel: t('Yes'),
        dismissLabel: t('No'),
      },
      () => navigation.isFocused() && navigation.goBack(),
    );

    const { _id: id, total_likes: totalLikes, total_comments: totalComments = 0 } = data;
    const isOwner = isOwnedBy(collection, authStore.user);
    const cover = data.owner?.is_expert_reviewer && collection.cover?.url;

    return (
      <View style={styles.card}>
        {cover ? <Image source={{ uri: cover }} resizeMode="cover" style={styles.cover} /> : null}
        <View style={styles.body}>
          <View style={styles.titleRow}>
            <Text role="heading" type="textBaseBold" style={styles.title}>
              {collection.title}
            </Text>
            {isOwner && (
              <IconButton
                accessibilityLabel={t('Edit Collection')}
                iconSource={svgIcons.EDIT_SQUARE_PENCIL_ICON}
                width={20}
                height={20}
                fill={Colors.BLACK_NEUTRAL_900}
                hitSlop={12}
                onPress={handlers.handleEdit}
              />
            )}
          </View>
          <Description text={collection.description} />
          {Boolean(totalLikes || totalComments || data.total_reshares) && (
            <NewsfeedEngagementSummary {...{ data, totalLikes, totalComments }} />
          )}
          {data.visibility_to !== 'private' && (
            <View style={styles.bar}>
              <SocialInteraction
                id={id}
                hasLiked={data.has_liked}
                totalLikes={totalLikes}
                handleLikePressed={(isWanted) => newsfeedStore.likes.likeNewsfeed(id, isWanted)}
                handleCommentPressed={() => navigation.navigate('CommentScreen', { id, totalComments })}
                handleSharePressed={shareSheet.present}
              />
              {isOwner && <FeatureSwitch collection={collection} />}
            </View>
          )}
        </View>
        <ShareNewsfeed
          innerRef={shareSheet.ref}
          close={shareSheet.close}
          handleIconPressed={(target) => shareCollection(data, target, handlers.handleInstagramPress)}
        />
        {overlays}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: CustomSpacing(8),
    borderColor: Colors.NEUTRAL_300,
    backgroundColor: Colors.WHITE,
  },
  cover: { width: '100%', aspectRatio: 3 },
  body: { gap: CustomSpacing(8), padding: CustomSpacing(16) },
  titleRow: { flexDirection: 'row', alignItems: 'flex-start', gap: CustomSpacing(12) },
  title: { flex: 1, fontSize: CustomSpacing(20), lineHeight: CustomSpacing(26) },
  bar: {
    ...Layout.flexRowBetween,
    paddingTop: CustomSpacing(12),
    borderTopWidth: 1,
    borderColor: Colors.NEUTRAL_200,
  },
});
