import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { NewsfeedFooter, Text, VideoThumbnail } from '@/components';
import { CustomSpacing, Layout } from '@/theme';
import type { NewsfeedPost } from '@/types/newsfeed';
import { cardStyles, WIDE_CARD_WIDTH } from './cardStyles';

export const NewsfeedLongVideoCard = memo(function NewsfeedLongVideoCard({ data }: { data: NewsfeedPost }) {
  const navigation = useNavigation();
  const { video } = data;

  return (
    <View role="article" style={[cardStyles.raised, styles.card]}>
      <Pressable
        role="link"
        accessibilityLabel={video?.post_title}
        style={Layout.flex}
        onPress={() => navigation.navigate('NewsfeedVideoDetails', { id: data._id })}
      >
        <VideoThumbnail videoId={video?.youtube_id} style={[cardStyles.top, styles.thumbnail]} />
        <View style={styles.caption}>
          <Text type="textBaseBold" numberOfLines={1} style={cardStyles.category}>
            {video?.main_category}
          </Text>
          <Text type="textBaseBold" numberOfLines={1} style={cardStyles.title}>
            {video?.post_title}
          </Text>
        </View>
      </Pressable>
      <View style={styles.footer}>
        <NewsfeedFooter hideEngagementDetails hideComment showToalLikes space={0} iconSize={16} data={data} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { width: WIDE_CARD_WIDTH, height: CustomSpacing(292) },
  thumbnail: { height: CustomSpacing(201) },
  caption: { gap: CustomSpacing(4), paddingTop: CustomSpacing(12), paddingHorizontal: CustomSpacing(12) },
  footer: { paddingHorizontal: CustomSpacing(12), paddingBottom: CustomSpacing(12) },
});
