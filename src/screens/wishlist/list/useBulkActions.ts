import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSheet } from '@/components';
import { collectionEntry } from '@/components/collection/collectionEntry';
import { useStores } from '@/stores/useStores';
import type { Collection } from '@/types/collection';
import { removeDuplicateArrayByID } from '@/utils/lists';
import { showErrorToast, showToast } from '@/utils/toast';
import type { Selection } from './useSelection';

export interface BulkOptions {
  selection: Selection;
  onRemoved: () => void;
  onAdded: () => void;
}

export function useBulkActions({ selection, onRemoved, onAdded }: BulkOptions) {
  const navigation = useNavigation();
  const { shopStore, newsfeedStore } = useStores();
  const { wishlist } = shopStore;
  const { userCollections, openCollection } = newsfeedStore;
  const chooser = useSheet();
  const createSheet = useSheet();
  const [isConfirming, setIsConfirming] = useState(false);
  const { products } = selection;
  // Of two shades of a product, a collection takes the product once.
  const collectable = removeDuplicateArrayByID(products);

  async function removeItemsFromList() {
    if (wishlist.removeWishListDataLoading) return;
    const entries = products.map(({ id, combinations, default_combination: wished }) => ({
      product_id: id,
      product_combination_id: (wished ?? combinations?.[0])?._id,
    }));
    const { status } = await wishlist.removeWishListDataData({
      param: { action: 'remove', products: entries },
    });
    if (status !== 'fulfilled') return;
    showToast({ type: 'successWithClose', text1: 'SUCCESS_WISHLIST_MESSAGE' });
    setIsConfirming(false);
    selection.end();
    onRemoved();
  }

  function startCollection() {
    wishlist.setWishlistedProduct(collectable);
    wishlist.setSelectedProductToCollection(true);
    createSheet.present();
  }

  async function handleCollectionAdd() {
    if (products.some(({ classification }) => classification === 'egift'))
      return showErrorToast('Produk e-Gift Card tidak dapat dimasukkan ke dalam collection');
    // Opened from the bag, the list may not know yet whether there is a collection to choose.
    if (!userCollections.userCollectionData?.length) await userCollections.fetchUserCollection();
    if (!navigation.isFocused()) return;
    if (userCollections.userCollectionData?.length === 0) startCollection();
    else chooser.present();
  }

  async function addTo({ _id }: Collection) {
    if (openCollection.addProductToCollectionLoading) return;
    wishlist.forgetProductsForCollection();
    const { status } = await openCollection.addProductToCollection(_id, {
      products: collectable.map(collectionEntry),
    });
    if (status !== 'fulfilled') return;
    showToast({ type: 'successWithClose', text1: 'Produk berhasil ditambahkan ke dalam collection' });
    selection.end();
    onAdded();
  }

  return {
    chooser,
    createSheet,
    isConfirming,
    setIsConfirming,
    isBusy:
      wishlist.removeWishListDataLoading ||
      openCollection.addProductToCollectionLoading ||
      userCollections.pager.loading,
    removeItemsFromList,
    handleCollectionAdd,
    startCollection,
    addTo,
  };
}
