import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import {
  ConfirmDialog,
  CreateWishListCollection,
  FooterBar,
  GlobalButton,
  LoadingOverlay,
  Text,
} from '@/components';
import { t } from '@/i18n';
import { CustomSpacing, Layout } from '@/theme';
import { BoxedIconButton } from '../BoxedIconButton';
import { SelectCollection } from './SelectCollection';
import { type BulkOptions, useBulkActions } from './useBulkActions';

const RemoveItemModal = ({
  count,
  onConfirm,
  onRequestClose,
}: {
  count: number;
  onConfirm: () => void;
  onRequestClose: () => void;
}) => (
  <ConfirmDialog
    title={t(count > 1 ? 'REMOVE_ITEMS' : 'REMOVE_ITEM')}
    actionLabel={t('REMOVE')}
    dismissLabel={t('CANCEL')}
    onAction={onConfirm}
    onDismiss={onRequestClose}
  >
    <Text>
      {`${t('Are you sure want to remove')} `}
      <Text type="textBaseBold">{count}</Text>
      {` ${t('products from your wishlist?')}`}
    </Text>
  </ConfirmDialog>
);

/** The bar under a selection, and the sheets it leads to. */
export const BulkActions = observer((options: BulkOptions) => {
  const { chooser, createSheet, ...actions } = useBulkActions(options);
  const count = options.selection.products.length;

  return (
    <>
      {count > 0 && (
        <FooterBar>
          <View style={styles.buttons}>
            <BoxedIconButton
              label={t('Delete')}
              icon={svgIcons.DELETE_ICON}
              style={styles.bin}
              onPress={() => actions.setIsConfirming(true)}
            />
            <GlobalButton
              flex
              size="xlarge"
              label={t('ADD TO COLLECTION')}
              onPress={actions.handleCollectionAdd}
            />
          </View>
        </FooterBar>
      )}
      {actions.isConfirming && (
        <RemoveItemModal
          count={count}
          onConfirm={actions.removeItemsFromList}
          onRequestClose={() => actions.setIsConfirming(false)}
        />
      )}
      <SelectCollection
        innerRef={chooser.ref}
        close={chooser.close}
        onCreateNew={actions.startCollection}
        onCollectionPressed={actions.addTo}
      />
      <CreateWishListCollection innerRef={createSheet.ref} close={createSheet.close} type="wishlist" />
      <LoadingOverlay show={actions.isBusy} full />
    </>
  );
});

const styles = StyleSheet.create({
  buttons: { ...Layout.flexRow, gap: CustomSpacing(8) },
  bin: { width: CustomSpacing(48), height: CustomSpacing(40) },
});
