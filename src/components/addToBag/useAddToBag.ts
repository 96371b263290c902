import { useNavigation } from '@react-navigation/native';
import { useSignInGate } from '@/hooks/useSignInGate';
import { useStores } from '@/stores/useStores';
import type { StackNavigation } from '@/types/navigation';
import type { Product } from '@/types/product';
import { type AddOptions, addProduct, isUnderWay } from './addProduct';
import { type AlertOptions, askStockAlert } from './askStockAlert';

/**
 * The one way into the bag for every tile, banner and page. The caller draws no sheet: `ProductSheetsHost`
 * does. It reads the stores only on a press, so a change of the bag redraws no caller.
 */
export function useAddToBag() {
  const context = { stores: useStores(), navigation: useNavigation<StackNavigation>() };
  const whenSignedIn = useSignInGate();

  return {
    add: (product: Product, options: AddOptions = {}) => addProduct(context, product, options),
    isAdding: isUnderWay,
    notify: (product: Pick<Product, 'id' | 'default_combination'>, options: AlertOptions = {}) =>
      whenSignedIn(() => void askStockAlert(context, product, options)),
  };
}
