import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Spacer, TextLink } from '@/components';
import { useSignInGate } from '@/hooks/useSignInGate';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import { SelectBox } from './lines/SelectBox';

interface BagHeaderProps {
  hasSelected: boolean;
  onMoveToWishlist: () => void;
  onDelete: () => void;
}

/** Select all, and what can be done with the selected lines. */
export const BagHeader = observer(({ hasSelected, onMoveToWishlist, onDelete }: BagHeaderProps) => {
  const { authStore, shopStore } = useStores();
  const { bag, bagSelection } = shopStore;
  const gate = useSignInGate();

  function toggleSelectAll() {
    bagSelection.setBagLoadingIndex();
    void bagSelection.toggleSelectAllCartItem();
  }

  return (
    <View style={styles.header}>
      <SelectBox
        showLabel
        label={t('Select All')}
        checked={bagSelection.selectAllCartItem}
        isLoading={bagSelection.selectProductCartLoading && !bagSelection.bagLoadingIndex}
        dimmed={!authStore.authenticated}
        disabled={bag.isUpdatingCart}
        onPress={() => gate(toggleSelectAll)}
      />
      <Spacer />
      {hasSelected && (
        <>
          <TextLink
            label={t('Move to Wishlist')}
            style={styles.move}
            onPress={() => gate(onMoveToWishlist)}
          />
          <TextLink label={t('Delete')} onPress={onDelete} />
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: CustomSpacing(16),
    minHeight: CustomSpacing(48),
    paddingHorizontal: PAGE_MARGIN,
    borderBottomWidth: 1,
    borderColor: Colors.NEUTRAL_200,
  },
  move: { flexShrink: 1 },
});
