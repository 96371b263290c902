import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  Block,
  Divider,
  GridSpinner,
  Header,
  InOrder,
  LoadFailure,
  LoadingOverlay,
  SheetFooterButton,
  useSheet,
} from '@/components';
import { t } from '@/i18n';
import { hasEnded } from '@/stores/core/request';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { isTimeElapsed } from '@/utils/dateUtils';
import { isVietnam } from '@/utils/session';
import { KivoPoint } from './vouchers/KivoPoint';
import { KivoPointModal } from './vouchers/KivoPointModal';
import { PaymentPromotionList, VoucherList } from './vouchers/OfferList';
import { useOffers } from './vouchers/useOffers';
import { VoucherCodeInput } from './vouchers/VoucherCodeInput';
import { VoucherCodeSheet } from './vouchers/VoucherCodeSheet';

const NEW_ACCOUNT_DAYS = 30;

export const RedeemVoucherScreen = observer(({ route }: ScreenProps<'RedeemVoucherScreen'>) => {
  const { checkoutStore, reviewStore } = useStores();
  const { vouchers, bankPromotions, points } = checkoutStore;
  const account = reviewStore.account.getUsersAccountResponse;
  const { choices, ...offers } = useOffers(route.params);
  const codeSheet = useSheet();
  const pointsSheet = useSheet();
  const { top } = useSafeAreaInsets();
  if (offers.isOpening) return <LoadingOverlay show full backgroundColor={Colors.WHITE} />;

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <Header title={t('Vouchers & KIVO Points')} />
      </View>
      {/* With large text it would leave no room for the lists and the button. */}
      <ScrollView style={styles.top}>
        {/* An account that has not arrived is neither new nor without points. */}
        {account && (
          <KivoPoint
            points={account.points?.count ?? 0}
            pointApplied={offers.pointApplied}
            isHavePromo={Boolean(choices.voucher ?? choices.acceptedCode)}
            isNewAccount={!isTimeElapsed(account.created_at, NEW_ACCOUNT_DAYS, 'days')}
            isVerified={Boolean(account.is_verified_phone)}
            isEligibleToClaimPoint={points.isEligibleToClaimPoint}
            isPointExceedLimit={points.isPointExceedLimit}
            onPress={pointsSheet.present}
            onPressCancel={offers.cancelRedemption}
          />
        )}
        <Divider size={8} />
        <VoucherCodeInput
          voucher={choices.acceptedCode}
          cartData={offers.cart.total_discount_amount ?? 0}
          isDisabled={offers.pointApplied > 0}
          onPress={codeSheet.present}
          onRemoveVoucher={offers.removeCode}
        />
      </ScrollView>
      <ScrollView contentContainerStyle={styles.lists}>
        <InOrder>
          <Block isKnown={hasEnded(vouchers, 'getVoucher')}>
            <VoucherList
              data={vouchers.getVoucherResponse}
              choices={choices}
              onSelect={offers.chooseVoucher}
            />
          </Block>
          {!isVietnam() && (
            <PaymentPromotionList
              data={bankPromotions.getBankPromotionsResponse}
              choices={choices}
              onSelect={offers.choosePromotion}
            />
          )}
          {offers.hasFailed && <LoadFailure onRetry={offers.loadOffers} />}
          {offers.isLoading && <GridSpinner />}
        </InOrder>
      </ScrollView>
      <View style={styles.bar}>
        <SheetFooterButton
          size="large32"
          label={t('Apply')}
          disabled={!offers.canApply}
          onPress={offers.apply}
        />
      </View>
      <VoucherCodeSheet
        sheet={codeSheet}
        isFreeShipping={choices.isFreeShipping}
        onAccepted={() => offers.chooseVoucher(null)}
      />
      <KivoPointModal
        sheet={pointsSheet}
        data={points.getEligiblePointsResponse}
        isLoading={points.editPointsUsageLoading}
        onRetry={points.getEligiblePointsError ? offers.loadPoints : undefined}
        onPress={offers.redeem}
      />
      <LoadingOverlay full show={checkoutStore.isChangingRewards} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  header: {
    height: 56,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: Colors.NEUTRAL_200,
  },
  top: { flexGrow: 0, flexShrink: 0, maxHeight: '60%' },
  lists: { gap: CustomSpacing(24), paddingVertical: CustomSpacing(24), paddingHorizontal: PAGE_MARGIN },
  bar: { backgroundColor: Colors.WHITE, boxShadow: `0 -2px 8px ${Colors.BLACK}14` },
});
