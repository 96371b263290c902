import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { images } from '@/assets';
import { HostedImage } from '@/components';
import type { OpenCollection } from '@/stores/newsfeed/collections/OpenCollection';
import { Colors, CustomSpacing, dimensions } from '@/theme';
import type { NewsfeedPost } from '@/types/newsfeed';
import { CollectionDetails } from './CollectionDetails';
import { HEADER_HEIGHT } from './CollectionDetailsHeader';
import { DetailsProfile } from './DetailsProfile';

function ExpertBand() {
  return (
    <LinearGradient
      colors={[Colors.CARNATION_PINK_1, Colors.PINK_4, Colors.LAVENDER_BLUSH_9]}
      style={styles.band}
    >
      <HostedImage picture={images.COLLECTION_ICON_1} style={styles.decoration} />
    </LinearGradient>
  );
}

/** The owner and the collection's card, over a coloured band. */
export function CollectionIntro({ open, post }: { open: OpenCollection; post: NewsfeedPost }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.intro, { paddingTop: top + HEADER_HEIGHT + CustomSpacing(8) }]}>
      {post.owner?.is_expert_reviewer ? <ExpertBand /> : <View style={[styles.band, styles.plain]} />}
      <DetailsProfile open={open} data={post} />
      {post.collection && <CollectionDetails data={post} collection={post.collection} />}
    </View>
  );
}

const styles = StyleSheet.create({
  intro: { gap: CustomSpacing(16), padding: CustomSpacing(16), overflow: 'hidden' },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: CustomSpacing(284), overflow: 'hidden' },
  plain: { backgroundColor: Colors.ROSSIE_300 },
  decoration: { width: dimensions.screenWidth, height: CustomSpacing(334) },
});
