import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { NewsfeedPost } from '@/types/newsfeed';
import { Image } from '../../Image/Image';
import { ProfileSection } from '../../review/card/ProfileSection';
import { NewsfeedFooter } from '../footer/NewsfeedFooter';
import { NewsfeedDescription } from './NewsfeedDescription';
import { Reshared } from './Reshared';

export const NewsfeedArticle = memo(function NewsfeedArticle({ data }: { data: NewsfeedPost }) {
  const navigation = useNavigation();
  const { article } = data;
  const open = () => navigation.navigate('ArticleDetails', { id: data._id });

  return (
    <View role="article">
      <Pressable accessible={false} tabIndex={-1} onPress={open}>
        <Reshared reshareFolloweeActors={data.reshare_followee_actors} />
        <ProfileSection showUserLabel data={data} />
      </Pressable>
      <Pressable role="link" accessibilityLabel={article?.post_title} onPress={open}>
        {article?.image_s3 ? (
          <Image source={{ uri: article.image_s3 }} resizeMode="cover" style={styles.cover} />
        ) : null}
        <NewsfeedDescription
          objectType={data.object_type}
          isTrending={data.is_trending}
          postTitle={article?.post_title}
          postContent={article?.post_excerpt}
          subCategory={article?.main_category}
        />
      </Pressable>
      <View style={styles.footer}>
        <NewsfeedFooter data={data} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  cover: { height: CustomSpacing(220), marginTop: CustomSpacing(12) },
  footer: { paddingHorizontal: PAGE_MARGIN },
});
