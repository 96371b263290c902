import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { observer } from 'mobx-react-lite';
import { type ScrollViewProps, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing } from '@/theme';
import { ListFooter } from '../ListFooter';

/** What the screen gives the list of every tab. */
export type TabListProps = Pick<
  ScrollViewProps,
  | 'onScrollBeginDrag'
  | 'onScrollEndDrag'
  | 'onMomentumScrollEnd'
  | 'showsVerticalScrollIndicator'
  | 'contentContainerStyle'
  | 'refreshControl'
> & {
  onEndReached: () => void;
  onEndReachedThreshold: number;
};

export const NoPosts = () => (
  <View style={styles.empty}>
    <Icon xml={svgIcons.NEWSFEED_NO_RESULT} width={99.84} height={63.97} />
    <Text style={styles.note}>Belum ada konten yang dibagikan</Text>
  </View>
);

const Footer = observer(() => (
  <ListFooter isLoading={useStores().newsfeedStore.feed.newsfeedfetchMoreLoading} />
));

export function TabList<Item>(props: FlashListProps<Item>) {
  return <FlashList {...props} ListEmptyComponent={NoPosts} ListFooterComponent={<Footer />} />;
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: CustomSpacing(12), paddingTop: CustomSpacing(200) },
  note: { fontSize: CustomSpacing(13), color: Colors.CHARCOAL_600 },
});
