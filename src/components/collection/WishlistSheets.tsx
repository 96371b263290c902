/*
 * Chains two sheets: a receipt presents the first, whose create action closes it and then presents
 * the second.
 */
import { useEffect } from 'react';
import type { WishlistReceipt } from '@/stores/shop/product/ProductSheets';
import { useSheet } from '../BaseModal/useSheet';
import { AddedToWishlistPopup } from './AddedToWishlistPopup';
import { CreateWishListCollection } from './CreateWishListCollection';

/**
 * The wait between closing the first sheet and presenting the second.
 */
const HAND_OVER_MS = 500;

/** What follows a heart: the added-to-wishlist sheet, and from it the sheet that starts a collection. */
export function WishlistSheets({ receipt }: { receipt: WishlistReceipt }) {
  const added = useSheet();
  const create = useSheet();

  // Runs on the receipt's identity, so a new receipt object presents the sheet again even when it
  // holds the same product.
  useEffect(() => {
    if (receipt) added.present();
  }, [added, receipt]);

  function startCollection() {
    added.close();
    setTimeout(create.present, HAND_OVER_MS);
  }

  return (
    <>
      <AddedToWishlistPopup
        innerRef={added.ref}
        close={added.close}
        product={receipt.product}
        handleCreateColltion={startCollection}
      />
      <CreateWishListCollection innerRef={create.ref} close={create.close} type="wishlist" />
    </>
  );
}
