import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { BaseModal, GlobalButton, IconButton, type Sheet, Spacer, Text, TextInput } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { useStableCallback } from '@/hooks/useStableCallback';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import type { Order } from '@/types/order';
import { failureText } from '@/utils/failure';
import { showFailure } from '@/utils/toast';
import { CANCEL_REASONS, MAX_REASON_LENGTH, OTHER_REASON } from './cancelReasons';

interface CancelProps {
  /** The sheet was closed without a cancellation, or the request has ended. */
  onClose?: () => void;
  /** The request has ended, in success or failure. */
  onConfirm?: () => void;
}

interface ConfirmCancelOrderModalProps extends CancelProps {
  sheet: Sheet;
  order: Order | null;
}

export const ConfirmCancelOrderModal = ({ sheet, order, ...listeners }: ConfirmCancelOrderModalProps) => (
  <BaseModal
    innerRef={sheet.ref}
    enableDynamicSizing
    scrollable
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    headerParams={{ title: 'Chọn lý do huỷ' }}
    onClose={sheet.close}
  >
    {order && <CancelForm order={order} close={sheet.close} {...listeners} />}
    <Spacer bottomSafeAreaHeight />
  </BaseModal>
);

type CancelFormProps = CancelProps & { order: Order; close: () => void };

const CancelForm = observer(({ order, close, onClose, onConfirm }: CancelFormProps) => {
  const { orderActions } = useStores().profileStore;
  const [reason, setReason] = useState('');
  const [typed, setTyped] = useState('');
  const words = reason === OTHER_REASON ? typed : reason;
  const isTooLong = typed.length > MAX_REASON_LENGTH;
  const isSent = useRef(false);

  // A drag and the back button close the sheet as well.
  const leave = useStableCallback(() => {
    if (!isSent.current) onClose?.();
  });
  useEffect(() => leave, [leave]);

  async function confirm() {
    isSent.current = true;
    const outcome = await orderActions.confirmCancelOrder(order._id, {
      cancellation_reason: words,
      reference_code: order.reference_code,
    });
    if (outcome.status === 'ignored') return;
    close();
    onClose?.();
    onConfirm?.();
    if (outcome.status === 'rejected')
      showFailure(outcome.failure, { text1: failureText(outcome.failure, 'Failed') });
  }

  return (
    <View style={orderStyles.sheetBody}>
      <Text style={orderStyles.paragraph}>
        Tất cả các sản phẩm trong đơn hàng đều sẽ bị hủy và các{'\n'}chương trình khuyến mãi đã dùng cho đơn
        hàng đã hủy có thể không áp dụng được cho các đơn hàng sau nữa.
      </Text>
      <View role="radiogroup">
        {CANCEL_REASONS.map((choice) => (
          <IconButton
            key={choice}
            role="radio"
            aria-checked={choice === reason}
            iconSource={choice === reason ? svgIcons.RADIO_BUTTON_CHECKED : svgIcons.RADIO_BUTTON_UNCHECK}
            width={16}
            height={16}
            hitSlop={0}
            spacerSize={CustomSpacing(12)}
            containerStyle={styles.reason}
            onPress={() => {
              setReason(choice);
              if (choice !== OTHER_REASON) setTyped('');
            }}
          >
            <Text style={orderStyles.shrink}>{choice}</Text>
          </IconButton>
        ))}
      </View>
      {reason === OTHER_REASON && (
        <View style={[orderStyles.lines, styles.field]}>
          <TextInput
            label="Nhập lý do của bạn"
            autoCapitalize="none"
            value={typed}
            onChange={(text) => setTyped(text === ' ' ? '' : text)}
          />
          <Text style={styles.counter}>
            {typed.length}/
            <Text style={[styles.counter, typed !== '' && styles.withinLimit, isTooLong && styles.overLimit]}>
              {MAX_REASON_LENGTH}
            </Text>
          </Text>
        </View>
      )}
      <GlobalButton
        size="xlarge"
        label={t('Confirm')}
        disabled={!words || isTooLong || orderActions.confirmCancelOrderLoading}
        onPress={confirm}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  reason: { paddingVertical: CustomSpacing(12) },
  field: { paddingTop: CustomSpacing(12) },
  counter: { textAlign: 'right', fontSize: FONT_SIZE.small, color: Colors.NEUTRAL_400 },
  withinLimit: { color: Colors.NOTIF_GREEN },
  overLimit: { color: Colors.FLAMINGO_600 },
});
