import { ScrollView, StyleSheet, View } from 'react-native';
import { HtmlText, NewsfeedFooter, ProfileSection, Text } from '@/components';
import { CONTENT_WIDTH, Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import type { NewsfeedPost } from '@/types/newsfeed';
import { PostPage } from './PostPage';
import { VideoComponent } from './VideoComponent';

function VideoPost({ post }: { post: NewsfeedPost }) {
  const { video, category } = post;
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
    >
      <Text type="timeLabel" style={styles.inset}>
        Published at <Text type="textBaseSmallBold">Dewlane</Text>
      </Text>
      <ProfileSection showUserLabel data={post} />
      <View style={[styles.inset, styles.body]}>
        <Text type="textBaseSmallBold" style={styles.category}>
          {category?.name}
        </Text>
        <VideoComponent videoId={video?.youtube_id} />
        <Text role="heading" type="textBaseBold" style={styles.title}>
          {video?.post_title}
        </Text>
        <HtmlText html={video?.post_content} contentWidth={CONTENT_WIDTH} />
        <View style={styles.tags}>
          {video?.tags?.map(({ _id, name }) => (
            <View key={_id ?? name} style={styles.tag}>
              <Text type="timeLabel">{name}</Text>
            </View>
          ))}
        </View>
        <NewsfeedFooter data={post} />
      </View>
    </ScrollView>
  );
}

export const NewsfeedVideoDetails = ({ route }: ScreenProps<'NewsfeedVideoDetails'>) => (
  <PostPage id={route.params.id}>{(post) => <VideoPost post={post} />}</PostPage>
);

const styles = StyleSheet.create({
  page: { gap: CustomSpacing(16), paddingTop: CustomSpacing(16) },
  inset: { paddingHorizontal: PAGE_MARGIN },
  body: { gap: CustomSpacing(12) },
  category: { color: Colors.FLAMINGO },
  title: { fontSize: CustomSpacing(20), lineHeight: CustomSpacing(26) },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: CustomSpacing(12) },
  tag: {
    paddingVertical: CustomSpacing(6),
    paddingHorizontal: CustomSpacing(12),
    borderRadius: CustomSpacing(16),
    backgroundColor: Colors.NEUTRAL_100,
  },
});
