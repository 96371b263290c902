import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { Image, Text, VideoPlayer, VideoThumbnail } from '@/components';
import { CONTENT_WIDTH, Colors, CustomSpacing, dimensions, Layout, PAGE_MARGIN } from '@/theme';
import type { FoundArticle, FoundVideo } from '@/types/search';

export function ArticleRow({ post: { _id, article } }: { post: FoundArticle }) {
  const navigation = useNavigation();

  return (
    <Pressable
      role="link"
      style={styles.row}
      onPress={() => navigation.navigate('ArticleDetails', { id: _id })}
    >
      <Text numberOfLines={2} style={Layout.flex}>
        {article?.post_title}
      </Text>
      <Image source={{ uri: article?.image_s3 }} resizeMode="cover" style={styles.articlePicture} />
    </Pressable>
  );
}

function useVideoLink({ _id }: FoundVideo) {
  const navigation = useNavigation();
  return { role: 'link', onPress: () => navigation.navigate('NewsfeedVideoDetails', { id: _id }) } as const;
}

export const VideoTile = ({ post }: { post: FoundVideo }) => (
  <Pressable {...useVideoLink(post)} style={styles.tile}>
    <VideoThumbnail videoId={post.video?.youtube_id} style={styles.tilePicture} />
    <Text numberOfLines={2}>{post.video?.post_title}</Text>
  </Pressable>
);

const CardTitle = ({ post }: { post: FoundVideo }) => (
  <Text type="textBaseBold" numberOfLines={2} style={styles.cardTitle}>
    {post.video?.post_title}
  </Text>
);

export const VideoCard = ({ post }: { post: FoundVideo }) => (
  <Pressable {...useVideoLink(post)} style={styles.card}>
    <View style={styles.cardTop}>
      <VideoThumbnail videoId={post.video?.youtube_id} style={styles.cardPicture} />
      {post.category?.name ? (
        <View style={styles.category}>
          <Text type="textBaseSmallBold">{post.category.name}</Text>
        </View>
      ) : null}
    </View>
    <CardTitle post={post} />
  </Pressable>
);

/** Plays, muted, as soon as it is drawn. */
export const PlayingVideoCard = ({ post }: { post: FoundVideo }) => (
  <View style={styles.card}>
    <View style={styles.cardTop}>
      <VideoPlayer
        key={post._id}
        isFocused
        data={post.video ?? {}}
        width={CONTENT_WIDTH}
        height={CustomSpacing(210)}
      />
    </View>
    <CardTitle post={post} />
  </View>
);

const RADIUS = CustomSpacing(10);

const styles = StyleSheet.create({
  row: {
    ...Layout.flexRowBetween,
    gap: CustomSpacing(16),
    paddingHorizontal: PAGE_MARGIN,
    paddingVertical: CustomSpacing(8),
  },
  articlePicture: { width: CustomSpacing(62), height: CustomSpacing(47), borderRadius: CustomSpacing(5) },
  tile: { width: CustomSpacing(210), gap: CustomSpacing(8) },
  tilePicture: { height: CustomSpacing(120), borderRadius: RADIUS, overflow: 'hidden' },
  card: {
    marginHorizontal: PAGE_MARGIN,
    marginTop: CustomSpacing(16),
    borderRadius: RADIUS,
    backgroundColor: Colors.WHITE,
    boxShadow: `0 1px 6px ${Colors.BLACK_20}`,
  },
  cardTop: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS, overflow: 'hidden' },
  cardPicture: { height: dimensions.screenHeight * 0.24 },
  cardTitle: { margin: CustomSpacing(12) },
  category: {
    position: 'absolute',
    left: CustomSpacing(12),
    bottom: CustomSpacing(12),
    paddingHorizontal: CustomSpacing(10),
    paddingVertical: CustomSpacing(4),
    borderRadius: CustomSpacing(12),
    backgroundColor: Colors.WHITE,
  },
});
