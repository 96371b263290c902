import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { BaseModal, Divider, LineAction, LoadingOverlay, ProductSummary, Text } from '@/components';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { CartItem } from '@/types/cart';
import { variantText } from '@/utils/variantTexts';
import type { LineFate, useUnavailableLines } from './useUnavailableLines';

export function ModalNonInstantShipping({
  sheet,
  shown,
  isBusy,
  clear,
  endUndo,
}: ReturnType<typeof useUnavailableLines>) {
  return (
    <BaseModal
      innerRef={sheet.ref}
      enableDynamicSizing
      scrollable
      disableBackdropPress
      topInset={24}
      headerParams={{ title: 'Remove Your Product' }}
      onClose={sheet.close}
      onDismiss={endUndo}
    >
      <View style={styles.body}>
        <Text style={styles.apology}>
          Maaf, produk berikut tidak tersedia untuk pengiriman Instant/ Express. Opsi pengiriman Reguler tetap
          tersedia ya, Vessa!
        </Text>
        <Actions
          deleteLabel="Delete all product"
          moveLabel="Move all product to wishlist"
          onPress={(fate) => clear(fate, shown)}
        />
        {shown.map((line) => (
          <Fragment key={line.combination_id}>
            <Divider size={1} color={Colors.NEUTRAL_200} />
            <UnavailableProductItem data={line} onPress={(fate) => clear(fate, [line])} />
          </Fragment>
        ))}
        <LoadingOverlay useBox size={32} show={isBusy} />
      </View>
    </BaseModal>
  );
}

function UnavailableProductItem({
  data: { detail },
  onPress,
}: {
  data: CartItem;
  onPress: (fate: LineFate) => void;
}) {
  const variant = variantText(detail.combination);

  return (
    <ProductSummary image={detail.image?.url} brandName={detail.brand?.name} name={detail.name}>
      {variant ? <Text type="popoverLabel">{variant}</Text> : null}
      <Actions deleteLabel="Delete product" moveLabel="Move to wishlist" onPress={onPress} />
    </ProductSummary>
  );
}

interface ActionsProps {
  deleteLabel: string;
  moveLabel: string;
  onPress: (fate: LineFate) => void;
}

const Actions = ({ deleteLabel, moveLabel, onPress }: ActionsProps) => (
  <View style={styles.actions}>
    <LineAction icon={svgIcons.TRASH_ICON} label={deleteLabel} onPress={() => onPress('delete')} />
    <LineAction icon={svgIcons.LIKE_LOVE_ICON} label={moveLabel} onPress={() => onPress('wishlist')} />
  </View>
);

const styles = StyleSheet.create({
  body: { gap: CustomSpacing(16), paddingHorizontal: PAGE_MARGIN, paddingBottom: CustomSpacing(40) },
  apology: { lineHeight: CustomSpacing(20) },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: CustomSpacing(20),
    marginTop: CustomSpacing(4),
  },
});
