import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { NewsfeedPost } from '@/types/newsfeed';
import { Image } from '../../Image/Image';
import { ProfileSection } from '../../review/card/ProfileSection';
import { Text } from '../../Text/Text';
import { NewsfeedFooter } from '../footer/NewsfeedFooter';
import { NewsfeedCollectionProduct } from './NewsfeedCollectionProduct';
import { useCollectionPost } from './useCollectionPost';

export const NewsfeedCollection = memo(function NewsfeedCollection({ data }: { data: NewsfeedPost }) {
  const { open, handlers, overlays } = useCollectionPost(data);
  const { collection, owner } = data;
  const cover = owner?.is_expert_reviewer && collection?.cover?.url;

  return (
    <View role="article">
      <ProfileSection showUserLabel data={{ ...data, owner: collection?.user }} />
      <View style={styles.body}>
        {cover ? (
          <Image source={{ uri: cover }} priority="high" resizeMode="cover" style={styles.cover} />
        ) : null}
        <View style={styles.box}>
          <NewsfeedCollectionProduct products={collection?.products} />
          <Pressable role="link" accessibilityLabel={collection?.title} style={styles.texts} onPress={open}>
            <Text type="textDecorativeBold" numberOfLines={2}>
              {collection?.title}
            </Text>
            <Text type="textBaseSmall" numberOfLines={5} style={styles.muted}>
              {collection?.description}
            </Text>
            <Text type="textBaseSmallBold" style={styles.accent}>
              See Collection
            </Text>
          </Pressable>
        </View>
        <NewsfeedFooter data={data} {...handlers} />
      </View>
      {overlays}
    </View>
  );
});

const RADIUS = CustomSpacing(4);

const styles = StyleSheet.create({
  body: { paddingTop: CustomSpacing(16), paddingHorizontal: PAGE_MARGIN },
  cover: { aspectRatio: 3, borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  box: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: CustomSpacing(16),
    marginBottom: CustomSpacing(8),
    padding: CustomSpacing(16),
    borderRadius: RADIUS,
    backgroundColor: Colors.LAVENDER_BLUSH_100,
  },
  texts: { flex: 1, gap: CustomSpacing(8) },
  muted: { color: Colors.CHARCOAL_400 },
  accent: { color: Colors.BUTTON_RED },
});
