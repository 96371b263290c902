import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NewsfeedFooter, Text, VideoThumbnail } from '@/components';
import { Colors, CustomSpacing } from '@/theme';
import type { NewsfeedPost } from '@/types/newsfeed';
import { cardStyles } from './cardStyles';

interface NewsfeedShortVideoCardProps {
  data: NewsfeedPost;
  /** Another size. The thumbnail and its play mark follow. */
  containerStyle?: StyleProp<ViewStyle>;
}

const SHADE = [`${Colors.BLACK}00`, Colors.BLACK] as const;

export const NewsfeedShortVideoCard = memo(function NewsfeedShortVideoCard({
  data,
  containerStyle,
}: NewsfeedShortVideoCardProps) {
  const navigation = useNavigation();
  const { video } = data;

  return (
    <View role="article" style={[styles.card, containerStyle]}>
      <Pressable
        role="link"
        accessibilityLabel={video?.post_title}
        style={styles.face}
        onPress={() => navigation.navigate('ShortVideoScreen', { videoId: data._id })}
      >
        <VideoThumbnail videoId={video?.youtube_id} style={StyleSheet.absoluteFill} />
        <LinearGradient colors={SHADE} style={styles.caption}>
          <Text type="textBaseBold" numberOfLines={1} style={[cardStyles.category, styles.white]}>
            {video?.main_category}
          </Text>
          <Text type="textBaseSmallBold" numberOfLines={2} style={[cardStyles.title, styles.white]}>
            {video?.post_title}
          </Text>
        </LinearGradient>
      </Pressable>
      <View style={styles.footer}>
        <NewsfeedFooter isShortVideo hideComment type="short" iconSize={12} data={data} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    width: CustomSpacing(150),
    height: CustomSpacing(266.6),
    overflow: 'hidden',
    borderRadius: CustomSpacing(8),
  },
  face: { flex: 1, justifyContent: 'flex-end' },
  caption: {
    gap: CustomSpacing(2),
    paddingTop: CustomSpacing(48),
    paddingBottom: CustomSpacing(34),
    paddingHorizontal: CustomSpacing(8),
  },
  white: { color: Colors.WHITE },
  footer: {
    position: 'absolute',
    right: CustomSpacing(8),
    bottom: CustomSpacing(10),
    left: CustomSpacing(8),
  },
});
