import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { images, svgIcons } from '@/assets';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { Product } from '@/types/product';
import { CompleteBeautyProfileCard } from '../beautyInvitations/CompleteBeautyProfileCard';
import { UpdateBeautyProfileNotice } from '../beautyInvitations/UpdateBeautyProfileNotice';
import { HostedImage } from '../Image/HostedImage';
import { Icon } from '../icons/Icon';
import { ProductCard } from '../product/card/ProductCard';
import { RailHeading } from './RailHeading';

const TITLES = {
  curated: (given?: string) => given || t('curated'),
  trending: (given?: string) => given || t('trending'),
  love: () => t('loveProduct'),
  yourReview: () => t('yourReview'),
};

interface ProductListProps {
  type?: keyof typeof TITLES;
  data?: readonly Product[] | null;
  /** Of the "curated" and "trending" rails. */
  title?: string;
  /** Shows the invitation to write a review above the title. */
  showBanner?: boolean;
  /** The host page, for the beauty-profile card of the "love" rail. */
  screen?: string;
  /** The "yourReview" rail asks for further pages. */
  dynamicData?: boolean;
}

const idOf = (product: Product) => product.default_combination?._id ?? product._id;

/** The review side's rail of products. Without any to show it is nothing at all. */
export function ProductList({
  type = 'curated',
  data,
  title,
  showBanner,
  screen,
  dynamicData,
}: ProductListProps) {
  const navigation = useNavigation();
  const { pager } = useStores().reviewStore.recentlyBought;
  const [closedIds, setClosedIds] = useState<string[]>([]);
  const products = data?.filter((product) => !closedIds.includes(idOf(product))) ?? [];
  if (products.length === 0) return null;

  const heading = TITLES[type](title);
  const isYours = type === 'yourReview';
  const openCurated = () => navigation.navigate('CuratedSelectionScreen', { title: heading });

  return (
    <View style={styles.rail}>
      {showBanner && <WriteReviewBanner />}
      <RailHeading
        title={heading}
        mark={type === 'trending' && <Icon xml={svgIcons.FIRE_ICON} />}
        onSeeAll={type === 'curated' ? openCurated : undefined}
      />
      {type === 'love' && <BeautyInvitation screen={screen} />}
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={products}
        initialNumToRender={3}
        maxToRenderPerBatch={6}
        windowSize={6}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => (
          <ProductCard
            data={item}
            type={isYours ? 'yourReview' : undefined}
            totalData={products.length}
            onPressCloseIcon={() => setClosedIds((ids) => [...ids, idOf(item)])}
          />
        )}
        contentContainerStyle={[styles.cards, !isYours && styles.tiles]}
        onEndReachedThreshold={0.7}
        onEndReached={isYours && dynamicData ? pager.loadMore : undefined}
      />
    </View>
  );
}

function WriteReviewBanner() {
  const navigation = useNavigation();

  return (
    <Pressable
      role="link"
      aria-label={t('write_review')}
      style={styles.inset}
      onPress={() => navigation.navigate('SelectProductScreen')}
    >
      <HostedImage picture={images.DEFAULT_YOUR_REVIEW} style={styles.banner} />
    </Pressable>
  );
}

const BeautyInvitation = observer(({ screen }: { screen?: string }) => {
  const { authStore, reviewStore } = useStores();
  if (!authStore.authenticated) return null;

  return (
    <View style={styles.inset}>
      {reviewStore.account.getUsersAccountResponse?.beauty?.length ? (
        <UpdateBeautyProfileNotice />
      ) : (
        <CompleteBeautyProfileCard isCanEdit screen={screen} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  rail: { gap: CustomSpacing(12), paddingVertical: CustomSpacing(16) },
  inset: { marginHorizontal: PAGE_MARGIN },
  banner: { width: '100%', aspectRatio: 4, borderRadius: CustomSpacing(4) },
  cards: { gap: CustomSpacing(8), paddingHorizontal: PAGE_MARGIN, paddingVertical: CustomSpacing(4) },
  // With a tile's own padding, its picture starts on the page's margin of 16.
  tiles: { paddingHorizontal: CustomSpacing(9) },
});
