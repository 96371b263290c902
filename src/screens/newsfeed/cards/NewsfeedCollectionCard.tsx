import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CollectionProducts, NewsfeedFooter, Text, useCollectionPost } from '@/components';
import { Colors, CustomSpacing, dimensions, Layout } from '@/theme';
import type { NewsfeedPost } from '@/types/newsfeed';
import { Byline } from './Byline';
import { cardStyles } from './cardStyles';

const { screenWidth } = dimensions;

const CONFIRMATION = {
  title: 'Delete Content',
  message: 'Are you sure want to delet this content?',
  actionLabel: 'YES',
  dismissLabel: 'NO',
};

export const NewsfeedCollectionCard = memo(function NewsfeedCollectionCard({ data }: { data: NewsfeedPost }) {
  const { open, handlers, overlays } = useCollectionPost(data, CONFIRMATION);
  const { title, products } = data.collection ?? {};

  return (
    <View role="article" style={[cardStyles.raised, styles.card]}>
      <Pressable role="link" accessibilityLabel={title} style={Layout.flex} onPress={open}>
        <View style={styles.head}>
          <Text type="textBaseBold" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          <Byline owner={data.owner} />
        </View>
        <View style={styles.products}>
          <CollectionProducts
            images={products?.map(({ image }) => image)}
            width={screenWidth * 0.18}
            height={screenWidth * 0.37}
            fixedHeight={CustomSpacing(145)}
          />
        </View>
      </Pressable>
      <NewsfeedFooter type="short" iconSize={12} data={data} {...handlers} />
      {overlays}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    width: screenWidth * 0.41,
    height: CustomSpacing(269),
    padding: CustomSpacing(8),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.LAVENDER_BLUSH_100,
  },
  head: { height: CustomSpacing(68), justifyContent: 'space-between' },
  title: { lineHeight: CustomSpacing(21) },
  products: { ...Layout.flexCenterMid, height: CustomSpacing(145), marginTop: CustomSpacing(6) },
});
