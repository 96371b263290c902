import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { CONTENT_WIDTH, Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { CampaignPost, CampaignSection } from '@/types/campaign';
import { textLengthFormater } from '@/utils/text';
import { Image } from '../../Image/Image';
import { Text } from '../../Text/Text';
import { type Groups, groupTitled } from '../groups';
import { Rail } from '../Rail';

function ArticleCard({ post: { newsfeed_id, title, category, attachments } }: { post: CampaignPost }) {
  const navigation = useNavigation();
  return (
    <Pressable
      role="link"
      aria-label={title}
      style={styles.card}
      onPress={() => newsfeed_id && navigation.navigate('ArticleDetails', { id: newsfeed_id })}
    >
      <Image useCDN resizeMode="cover" source={{ uri: attachments?.[0]?.url }} style={styles.picture} />
      <View style={styles.words}>
        <Text type="textBaseSmallBold" numberOfLines={1} style={styles.category}>
          {category?.name?.toUpperCase()}
        </Text>
        <Text type="textBaseBold">{textLengthFormater(title, 20)}</Text>
      </View>
    </Pressable>
  );
}

export function CampaignArticle({ data, product }: { data: CampaignSection; product?: Groups }) {
  const posts = groupTitled(product, data.title)?.posts;
  if (!posts?.length) return null;
  return <Rail items={posts} gap={0} style={styles.row} renderItem={(post) => <ArticleCard post={post} />} />;
}

const styles = StyleSheet.create({
  row: { paddingVertical: CustomSpacing(24) },
  card: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(12) },
  picture: { width: CustomSpacing(100), height: CustomSpacing(74), borderRadius: CustomSpacing(8) },
  words: { width: (CONTENT_WIDTH - PAGE_MARGIN) / 2, gap: CustomSpacing(8) },
  category: { color: Colors.BUTTON_RED },
});
