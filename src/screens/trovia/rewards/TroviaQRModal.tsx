import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalButton, QrCode, Text } from '@/components';
import { Colors, CustomSpacing, TEXT_SIZE } from '@/theme';
import type { PartnerVoucher } from '@/types/trovia';
import { PointsLeft } from '../vouchers/PointsLeft';
import { ProceedDialog } from '../vouchers/ProceedDialog';
import { TallSheet } from '../vouchers/TallSheet';
import { VoucherCode } from './VoucherCode';

interface TroviaQRModalProps {
  data: PartnerVoucher;
  /** Left out while it is not known. */
  userPoint?: number;
  isLoading: boolean;
  /** Marks the voucher as used. */
  onPress: () => void;
  handleGoBack: () => void;
  onClose: () => void;
}

export function TroviaQRModal({ data, userPoint, onPress, handleGoBack, ...sheet }: TroviaQRModalProps) {
  const [isAsking, setAsking] = useState(false);

  return (
    <>
      <TallSheet
        {...sheet}
        height="98%"
        footer={<GlobalButton flex size="xlarge" label="Mark as Used" onPress={() => setAsking(true)} />}
      >
        <View style={styles.content}>
          <Text role="heading" type="textBaseBold" style={TEXT_SIZE.large}>
            Your QR Code
          </Text>
          <Text style={styles.advice}>
            Yay, you can now enjoy the benefit! Please show this QR code to the cashier before you proceed to
            payment.
          </Text>
          <VoucherCode code={data.voucher_code} style={styles.code} />
          {data.voucher_code ? <QrCode value={data.voucher_code} size={220} style={styles.qr} /> : null}
          <PointsLeft points={userPoint} onBrowse={handleGoBack} />
        </View>
      </TallSheet>
      {isAsking && (
        <ProceedDialog
          title="Use Voucher"
          message={'This voucher can only be used once.\n Are you sure you want to use this voucher?'}
          buttonOrientation="column"
          onProceed={onPress}
          onClose={() => setAsking(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: CustomSpacing(16),
    paddingHorizontal: CustomSpacing(40),
    paddingBottom: CustomSpacing(16),
  },
  advice: { lineHeight: CustomSpacing(20), textAlign: 'center' },
  code: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: CustomSpacing(4),
    padding: CustomSpacing(12),
    borderRadius: 8,
    backgroundColor: Colors.NEUTRAL_200,
  },
  qr: { padding: CustomSpacing(21), borderRadius: 8, backgroundColor: Colors.LAVENDER_BLUSH_600 },
});
