import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { TextLink } from '@/components';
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
      {hasSelected && (
        <View style={styles.actions}>
          <TextLink
            label={t('Move to Wishlist')}
            style={styles.move}
            onPress={() => gate(onMoveToWishlist)}
          />
          <TextLink label={t('Delete')} onPress={onDelete} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: CustomSpacing(8),
    paddingHorizontal: PAGE_MARGIN,
    paddingVertical: CustomSpacing(15),
    borderBottomWidth: 1,
    borderColor: Colors.NEUTRAL_200,
  },
  actions: { flexDirection: 'row', flexShrink: 1, gap: CustomSpacing(16), marginLeft: 'auto' },
  move: { flexShrink: 1 },
});
