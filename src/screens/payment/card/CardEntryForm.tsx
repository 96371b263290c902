import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { CheckBox, GlobalButton, Icon, KeyboardSafeView, Spacer, Text } from '@/components';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { CardDetails, PaymentMethod } from '@/types/payment';
import { isVietnam } from '@/utils/session';
import { CardFields } from './CardFields';
import { useCardEntry } from './useCardEntry';

export interface CardEntryFormProps {
  /** Inside `ModalAddCard`; otherwise the form fills a screen. */
  modal?: boolean;
  /** On a screen: the retry after a failed card payment. */
  isCheckout?: boolean;
  /** The card payment method. A retry needs none. */
  paymentData?: PaymentMethod | null;
  hideSaveCard?: boolean;
  /** The card is always saved. */
  onManageCard?: boolean;
  /** In the sheet: a card was taken. */
  onAdd?: () => void;
  /** In the sheet: a card was saved in manage mode. */
  onClose?: () => void;
  /** On a screen: a card was taken. */
  onSuccessEdit?: (card: CardDetails) => void;
  /** In a retry, if the order can still be paid in another way. */
  onChangePayment?: () => void;
}

const NOTE =
  'Sistem kami hanya menyimpan informasi nomor kartu dan masa berlaku. Untuk data CVV tidak disimpan dan akan selalu diisi ketika bertransaksi di Tavrine.';

export const CardEntryForm = observer((props: CardEntryFormProps) => {
  const { modal, isCheckout, paymentData, hideSaveCard, onManageCard = false, onSuccessEdit } = props;
  const isRetry = !modal && isCheckout;
  const finishSheet = onManageCard ? props.onClose : props.onAdd;
  const entry = useCardEntry({
    paymentData,
    startsSaved: onManageCard && !hideSaveCard,
    isRetry,
    onTaken: modal ? finishSheet : onSuccessEdit,
  });

  const fields = (
    <View style={styles.fields}>
      <CardFields texts={entry.texts} onEdit={entry.edit} />
      {!(hideSaveCard || onManageCard) && (
        <CheckBox checked={entry.save_cc} spacerSize={CustomSpacing(8)} onChange={entry.toggleSave}>
          <Text style={Layout.flex}>Simpan kartu untuk pembayaran berikutnya</Text>
        </CheckBox>
      )}
      <View style={styles.note}>
        <View style={styles.watermark}>
          <Icon xml={svgIcons.ALERT_BG} width={48} height={64} />
        </View>
        <Text type="textBaseSmall" style={styles.noteText}>
          {NOTE}
        </Text>
      </View>
    </View>
  );

  const primary = (label: string, onPress: () => void) => (
    <GlobalButton size="xlarge" label={label} disabled={!entry.canSubmit} onPress={onPress} />
  );
  const errorLine = entry.hasFailed && (
    <Text role="alert" type="textBaseSmall" style={styles.error}>
      *Kartu tidak ditemukan
    </Text>
  );

  if (modal) {
    return (
      <>
        {fields}
        <View style={styles.controls}>
          {errorLine}
          {primary(onManageCard ? 'Save new card' : 'Use this card', entry.add)}
        </View>
      </>
    );
  }

  return (
    <KeyboardSafeView>
      <ScrollView keyboardShouldPersistTaps="handled">{fields}</ScrollView>
      <View style={styles.controls}>
        {primary(isRetry ? 'Retry' : 'Add this card', entry.add)}
        {isRetry && errorLine}
        {isRetry && !isVietnam() && props.onChangePayment && (
          <GlobalButton
            type="outline"
            size="xlarge"
            label="Change payment method"
            onPress={props.onChangePayment}
          />
        )}
      </View>
      <Spacer bottomSafeAreaHeight />
    </KeyboardSafeView>
  );
});

const styles = StyleSheet.create({
  fields: { gap: CustomSpacing(16), padding: CustomSpacing(16) },
  note: {
    padding: CustomSpacing(12),
    overflow: 'hidden',
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.LAVENDER_BLUSH_4,
  },
  noteText: { lineHeight: CustomSpacing(17) },
  watermark: { position: 'absolute', top: 0, right: 0, opacity: 0.5 },
  controls: { gap: CustomSpacing(8), paddingHorizontal: CustomSpacing(16), paddingTop: CustomSpacing(8) },
  error: { color: Colors.BUTTON_RED },
});
