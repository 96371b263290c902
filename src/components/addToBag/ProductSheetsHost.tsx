import { NavigationContext } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useEffect } from 'react';
import type { BagQuestion, BagReceipt, WishlistReceipt } from '@/stores/shop/product/ProductSheets';
import { useStores } from '@/stores/useStores';
import { WishlistSheets } from '../collection/WishlistSheets';
import { ModalAddToBag } from './ModalAddToBag';
import { ModalProductConfirmation } from './ModalProductConfirmation';
import { ModalSelectCombination } from './ModalSelectCombination';

/** Lets a sheet navigate as the screen that asked for it, and closes it when that screen is left. */
function OfScreen({
  sheet,
  children,
}: PropsWithChildren<{ sheet: BagQuestion | BagReceipt | WishlistReceipt }>) {
  const { productSheets } = useStores().shopStore;

  useEffect(
    () => sheet.navigation.addListener('blur', () => productSheets.close(sheet)),
    [productSheets, sheet],
  );

  return <NavigationContext value={sheet.navigation}>{children}</NavigationContext>;
}

function Question({ question }: { question: BagQuestion }) {
  const { productSheets } = useStores().shopStore;
  const close = () => productSheets.close(question);

  return question.kind === 'variants' ? (
    <ModalSelectCombination
      modalVisible
      data={question.products}
      isFeaturedProduct={question.isFeaturedProduct}
      onAddToBag={question.onPicked}
      onClose={close}
    />
  ) : (
    <ModalProductConfirmation
      modalVisible
      bodyText={question.text}
      onClose={close}
      onPress={() => {
        close();
        question.onConfirm();
      }}
    />
  );
}

const Receipt = observer(({ receipt }: { receipt: BagReceipt }) => {
  const { productSheets, productExtras } = useStores().shopStore;
  return (
    <ModalAddToBag
      type={receipt.type}
      bagItem={receipt.bagItem}
      data={receipt.withSuggestions ? productExtras.getPeopleAlsoBuyProductResponse : null}
      onClose={() => {
        productSheets.close(receipt);
        receipt.onClose?.();
      }}
    />
  );
});

/** Draws the sheets of `useAddToBag` and `useWishlistHeart`. Mounted once, beside the root navigator. */
export const ProductSheetsHost = observer(() => {
  const { question, receipt, wishlisted } = useStores().shopStore.productSheets;
  return (
    <>
      {receipt && (
        <OfScreen sheet={receipt}>
          <Receipt receipt={receipt} />
        </OfScreen>
      )}
      {question && (
        <OfScreen sheet={question}>
          <Question question={question} />
        </OfScreen>
      )}
      {wishlisted && (
        <OfScreen sheet={wishlisted}>
          <WishlistSheets receipt={wishlisted} />
        </OfScreen>
      )}
    </>
  );
});
