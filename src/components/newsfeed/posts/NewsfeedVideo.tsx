import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { NewsfeedPost } from '@/types/newsfeed';
import { ProfileSection } from '../../review/card/ProfileSection';
import { VideoPlayer } from '../../VideoPlayer/VideoPlayer';
import { NewsfeedFooter } from '../footer/NewsfeedFooter';
import { NewsfeedDescription } from './NewsfeedDescription';

interface NewsfeedVideoProps {
  data: NewsfeedPost;
  /** The host wants this post's video to play. */
  isVideoCentered?: boolean;
}

export const NewsfeedVideo = memo(function NewsfeedVideo({ data, isVideoCentered }: NewsfeedVideoProps) {
  const navigation = useNavigation();
  const { video = {} } = data;

  return (
    <View role="article">
      <ProfileSection showUserLabel data={data} />
      <View style={styles.player}>
        <VideoPlayer key={data._id} data={video} isFocused={isVideoCentered} />
      </View>
      <Pressable
        role="link"
        accessibilityLabel={video.post_title}
        onPress={() => navigation.navigate('NewsfeedVideoDetails', { id: data._id })}
      >
        <NewsfeedDescription
          objectType={data.object_type}
          isTrending={data.is_trending}
          postTitle={video.post_title}
          postContent={video.post_content}
          category={data.category?.name}
          subCategory={data.subcategory?.name}
        />
      </Pressable>
      <View style={styles.footer}>
        <NewsfeedFooter data={data} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  player: { marginTop: CustomSpacing(12) },
  footer: { paddingHorizontal: PAGE_MARGIN },
});
