import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { CONTENT_WIDTH, Colors, CustomSpacing, Layout } from '@/theme';
import { copyToClipboard } from '@/utils/clipboard';
import { type Amount, formatPriceCurrency } from '@/utils/price';
import { textLengthFormater } from '@/utils/text';
import { BaseModal } from '../BaseModal/BaseModal';
import type { Sheet } from '../BaseModal/useSheet';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { HtmlText } from '../HtmlText/HtmlText';
import { Spacer } from '../Spacer/Spacer';
import { Text } from '../Text/Text';
import { Fact, Facts, Label } from './offerParts';

export interface VoucherDetail {
  title?: string;
  description?: string;
  /** HTML */
  tnc?: string;
  minTransaction?: Amount;
  period?: string;
  voucherCode?: string;
  /** Hides the code. */
  isBankPromotion?: boolean;
}

interface ModalVoucherProps extends VoucherDetail {
  sheet: Sheet;
  /** The footer's button; without one there is more room for the code. */
  action?: 'Copy';
}

/** What a voucher or a bank's promotion gives, and on which terms. */
export function ModalVoucher({ sheet, action, ...voucher }: ModalVoucherProps) {
  const { title, description, tnc, minTransaction, period, voucherCode = '', isBankPromotion } = voucher;

  const footer = () => (
    <View style={!isBankPromotion && styles.footer}>
      {!isBankPromotion && (
        <View style={styles.row}>
          <View style={styles.fact}>
            <Label text={t('Voucher Code')} />
            <Text type="baseMediumBold">{textLengthFormater(voucherCode, action ? 20 : 30)}</Text>
          </View>
          {action && (
            <GlobalButton
              size="xlarge"
              label={t(action)}
              buttonStyle={styles.button}
              onPress={() => copyToClipboard(voucherCode, t('VOUCHER_COPIED'))}
            />
          )}
        </View>
      )}
      <Spacer bottomSafeAreaHeight />
    </View>
  );

  return (
    <BaseModal
      innerRef={sheet.ref}
      enableDynamicSizing
      scrollable
      headerParams={{ title: title?.toUpperCase() }}
      footerButton={footer}
      onClose={sheet.close}
    >
      <View style={styles.body}>
        <Label text={t('Deskripsi')} />
        <Text>{description}</Text>
        {minTransaction || period ? (
          <Facts>
            {minTransaction ? (
              <Fact
                icon={svgIcons.DISCOUNT_RIBBON_ICON}
                label={t('Minimum Transaksi')}
                value={formatPriceCurrency(minTransaction)}
              />
            ) : null}
            {period ? <Fact icon={svgIcons.TIME_ICON} label={t('Periode Promo')} value={period} /> : null}
          </Facts>
        ) : null}
        {tnc ? (
          <View style={styles.terms}>
            <Label text={t('Syarat & Ketentuan')} />
            <HtmlText html={tnc} contentWidth={CONTENT_WIDTH} />
          </View>
        ) : null}
      </View>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: CustomSpacing(8), padding: CustomSpacing(16), paddingTop: 0 },
  terms: { marginTop: CustomSpacing(12) },
  row: { ...Layout.flexRowCenter, gap: CustomSpacing(12) },
  fact: { flex: 1, gap: CustomSpacing(2) },
  footer: { padding: CustomSpacing(16), paddingBottom: 0, backgroundColor: Colors.NEUTRAL_100 },
  button: { width: CustomSpacing(118) },
});
