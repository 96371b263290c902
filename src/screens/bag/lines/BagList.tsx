import { Fragment, useEffect } from 'react';
import { View } from 'react-native';
import { Divider } from '@/components';
import { useStableCallback } from '@/hooks/useStableCallback';
import { useStores } from '@/stores/useStores';
import type { CartItem } from '@/types/cart';
import { BagItem } from './BagItem';
import { FreeProductItem } from './FreeProductItem';
import { constructDataCart, lineKey } from './lineRules';
import type { LineActions } from './types';

interface BagListProps extends LineActions {
  /** The selected lines, or the unselected ones. */
  data: CartItem[];
  /** The line waits for the end of its undo toast. */
  isHidden: (line: CartItem) => boolean;
}

export function BagList({ data, isHidden, ...actions }: BagListProps) {
  const { bagSelection } = useStores().shopStore;
  const deleteGwp = (gift: CartItem) => actions.onUpdate('delete', constructDataCart(gift));

  // A gift never stays alone in its group. Tried once, so that a refusal does not repeat with every reload.
  const loneGift = data.length === 1 ? data.find((line) => line.is_applied_free_product) : undefined;
  const loneGiftKey = loneGift && lineKey(loneGift);
  const dropLoneGift = useStableCallback(() => loneGift && deleteGwp(loneGift));
  useEffect(() => {
    if (loneGiftKey) dropLoneGift();
  }, [loneGiftKey, dropLoneGift]);

  return (
    <View role="list">
      {data
        .filter((line) => !isHidden(line))
        .map((line) =>
          line.applied_free_products_voucher_id ? (
            <FreeProductItem
              key={lineKey(line)}
              image={line.detail.image?.url}
              brandName={line.detail.brand?.name}
              name={line.detail.name}
              quantity={line.quantity}
              onDelete={() => bagSelection.changingVariant === line.combination_id || deleteGwp(line)}
            />
          ) : (
            <Fragment key={lineKey(line)}>
              <BagItem line={line} {...actions} />
              <Divider size={8} />
            </Fragment>
          ),
        )}
    </View>
  );
}
