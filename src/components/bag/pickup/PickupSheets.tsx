import { observer } from 'mobx-react-lite';
import { type ComponentProps, useState } from 'react';
import { useStores } from '@/stores/useStores';
import type { MissingProduct } from '@/types/offlineStore';
import { useSheet } from '../../BaseModal/useSheet';
import { ModalRemoveNotExistProductStore } from './ModalRemoveNotExistProductStore';
import { ModalSelectStore } from './ModalSelectStore';

interface PickupSheetsProps extends Omit<ComponentProps<typeof ModalSelectStore>, 'onPressSeeProduct'> {
  /** Takes the product out of the cart, and tells whether it is gone. */
  removeProduct: (product: MissingProduct) => Promise<boolean>;
}

/** The store picker, and the sheet in which the user deletes what a store lacks. */
export const PickupSheets = observer(({ removeProduct, ...picker }: PickupSheetsProps) => {
  const { bag } = useStores().shopStore;
  const missingSheet = useSheet();
  const [missing, setMissing] = useState<MissingProduct[]>([]);
  const [storeName, setStoreName] = useState('');

  function showMissing(products: MissingProduct[], name: string) {
    setMissing(products);
    setStoreName(name);
    picker.sheet.close();
    missingSheet.present();
  }

  async function remove(product: MissingProduct) {
    if (!(await removeProduct(product))) return;
    const left = missing.filter(({ combination_id }) => combination_id !== product.combination_id);
    setMissing(left);
    if (left.length === 0) missingSheet.close();
  }

  return (
    <>
      <ModalSelectStore {...picker} onPressSeeProduct={showMissing} />
      <ModalRemoveNotExistProductStore
        sheet={missingSheet}
        content={missing}
        storeName={storeName}
        isLoading={bag.updateCartLoading}
        onRemoveProduct={remove}
      />
    </>
  );
});
