import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { FlatList } from 'react-native-gesture-handler';
import { useEndReached } from '@/hooks/useEndReached';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { Collection } from '@/types/collection';
import type { Product } from '@/types/product';
import { showToast } from '@/utils/toast';
import { BaseModal } from '../BaseModal/BaseModal';
import { Divider } from '../Divider/Divider';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { Image } from '../Image/Image';
import { LoadingOverlay } from '../LoadingOverlay/LoadingOverlay';
import { Text } from '../Text/Text';
import { CreateTile } from './CreateTile';
import { collectionEntry } from './collectionEntry';
import type { CollectionSheetProps } from './types';

interface AddedToWishlistPopupProps extends CollectionSheetProps {
  product: Product;
  handleCreateColltion: () => void;
}

const TOAST_DELAY_MS = 500;

const announce = ({ title }: Collection) =>
  showToast({
    type: 'successWithClose',
    text1: t('Produk berhasil dimasukkan ke dalam %s').replace('%s', ''),
    props: { customText1: title },
    visibilityTime: 5000,
  });

/** Confirms a heart, and puts the product into a collection with one tap. */
export const AddedToWishlistPopup = observer(
  ({ innerRef, close, product, handleCreateColltion }: AddedToWishlistPopupProps) => {
    const navigation = useNavigation();
    const { shopStore, newsfeedStore } = useStores();
    const { openCollection } = newsfeedStore;
    const { pager, fetchUserCollection } = newsfeedStore.userCollections;

    const end = useEndReached(pager.items.length, pager.loaded ? pager.loadMore : null);

    function finish() {
      shopStore.wishlist.forgetProductsForCollection();
      close();
    }

    function openWishlist() {
      close();
      navigation.navigate('YourWishlist');
    }

    async function addTo(collection: Collection) {
      if (openCollection.addProductToCollectionLoading) return;
      const { status } = await openCollection.addProductToCollection(collection._id, {
        products: [collectionEntry(product)],
      });
      if (status !== 'fulfilled') return;
      finish();
      setTimeout(() => announce(collection), TOAST_DELAY_MS);
    }

    return (
      <BaseModal
        innerRef={innerRef}
        enableDynamicSizing
        disablePandown
        disableBackdropPress
        bottomSafeAreaHeight
        headerParams={{ title: t('Added To Wishlist').toUpperCase() }}
        onClose={finish}
      >
        <View style={styles.texts}>
          <Text>
            {`${t('Produk berhasil dimasukkan ke wishlist')}. `}
            <Text role="link" type="textBaseBold" style={styles.link} onPress={openWishlist}>
              {t('Lihat Wishlist')}
            </Text>
          </Text>
          <Divider size={1} color={Colors.NEUTRAL_300} />
          <Text>{`${t('Kamu juga bisa menyimpannya ke dalam collection')}.`}</Text>
        </View>
        <FlatList
          horizontal
          windowSize={5}
          showsHorizontalScrollIndicator={false}
          data={pager.items}
          keyExtractor={({ _id }) => _id}
          {...end}
          contentContainerStyle={styles.strip}
          ListHeaderComponent={
            <Pressable role="button" style={styles.item} onPress={handleCreateColltion}>
              <CreateTile style={styles.square} />
              <Text type="textBaseSmall" style={styles.caption}>
                Create Collection
              </Text>
            </Pressable>
          }
          ListEmptyComponent={
            <View style={[styles.square, Layout.flexCenterMid]}>
              {pager.error ? (
                <GlobalButton type="outline" label={t('Try again')} onPress={fetchUserCollection} />
              ) : (
                <LoadingOverlay show={pager.loading} size={25} />
              )}
            </View>
          }
          renderItem={({ item }) => (
            <Pressable role="button" style={styles.item} onPress={() => addTo(item)}>
              <Image source={{ uri: item.products?.[0]?.image }} style={[styles.square, styles.picture]} />
              <Text type="textBaseSmall" numberOfLines={2} style={styles.caption}>
                {item.title}
              </Text>
            </Pressable>
          )}
        />
      </BaseModal>
    );
  },
);

const SIDE = CustomSpacing(97);

const styles = StyleSheet.create({
  texts: { gap: CustomSpacing(16), paddingHorizontal: CustomSpacing(16) },
  link: { color: Colors.BUTTON_RED },
  strip: { gap: CustomSpacing(12), padding: CustomSpacing(16), paddingRight: CustomSpacing(32) },
  // As high as a caption of two lines makes it, so the sheet does not jump when the collections arrive.
  item: { width: SIDE, minHeight: SIDE + CustomSpacing(38), gap: CustomSpacing(6) },
  square: { width: SIDE, height: SIDE },
  picture: { borderWidth: 1, borderRadius: CustomSpacing(8), borderColor: Colors.NEUTRAL_200 },
  caption: { textAlign: 'center' },
});
