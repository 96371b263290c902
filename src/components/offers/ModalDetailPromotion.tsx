import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { writeClipboard } from '@/platform/clipboard';
import { CONTENT_WIDTH, Colors, CustomSpacing, FONT_SIZE, Layout } from '@/theme';
import { showSuccessToast } from '@/utils/toast';
import { BaseModal } from '../BaseModal/BaseModal';
import type { Sheet } from '../BaseModal/useSheet';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { HtmlText } from '../HtmlText/HtmlText';
import { Spacer } from '../Spacer/Spacer';
import { Text } from '../Text/Text';
import { MinimumPurchase } from './MinimumPurchase';
import { Fact, Facts, Label } from './offerParts';

interface ModalDetailPromotionProps {
  sheet: Sheet;
  /** HTML, like `description` and `tnc`. */
  title?: string;
  description?: string;
  tnc?: string;
  minPurchase?: number | string;
  periodDate?: string;
  voucherCode?: string;
}

const TEXT = { fontSize: FONT_SIZE.fontSize13, lineHeight: CustomSpacing(22) };
const TAGS = { p: { marginBottom: CustomSpacing(4) } };

const Passage = ({ label, html }: { label: string; html?: string }) =>
  html ? (
    <View style={styles.passage}>
      <Label text={label} />
      <HtmlText html={html} contentWidth={CONTENT_WIDTH} baseStyle={TEXT} tagsStyles={TAGS} />
    </View>
  ) : null;

const copy = (code: string) =>
  writeClipboard(code).then(
    () => showSuccessToast(t('VOUCHER_COPIED')),
    (error) => console.log('Clipboard error:', String(error)),
  );

const CodeFooter = ({ code }: { code: string }) => (
  <View style={styles.footer}>
    <View style={Layout.flexRowCenter}>
      <View style={Layout.flex}>
        <Text type="timeLabel">{t('Voucher Code')}</Text>
        <Text type="baseMediumBold" style={styles.code}>
          {code}
        </Text>
      </View>
      <GlobalButton
        size="medium"
        label={t('Copy')}
        hitSlop={12}
        buttonStyle={styles.copy}
        onPress={() => copy(code)}
      />
    </View>
    <Spacer bottomSafeAreaHeight />
  </View>
);

/** A promotion's terms, with its voucher code to copy. */
export function ModalDetailPromotion({
  sheet,
  title,
  description,
  tnc,
  minPurchase,
  periodDate,
  voucherCode,
}: ModalDetailPromotionProps) {
  return (
    <BaseModal
      innerRef={sheet.ref}
      snapList={['80%']}
      disablePandown
      scrollable
      headerParams={{ title: title ? `<p>${title}</p>` : '', useHtml: true, withEllipsis: false }}
      footerButton={() => (voucherCode ? <CodeFooter code={voucherCode} /> : null)}
      onClose={sheet.close}
    >
      <View style={styles.body}>
        <Passage label={t('Deskripsi')} html={description} />
        <Facts>
          {minPurchase ? (
            <Fact
              icon={svgIcons.DISCOUNT_RIBBON_ICON}
              label={t('Minimum Transaksi')}
              value={<MinimumPurchase value={minPurchase} />}
            />
          ) : null}
          <Fact icon={svgIcons.TIME_ICON} label={t('Periode Promo')} value={periodDate ?? ''} />
        </Facts>
        <Passage label={t('Syarat & Ketentuan')} html={tnc} />
        {!voucherCode && <Spacer bottomSafeAreaHeight />}
      </View>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: CustomSpacing(16), padding: CustomSpacing(16) },
  passage: { gap: CustomSpacing(8) },
  footer: { padding: CustomSpacing(16), paddingBottom: 0, backgroundColor: Colors.NEUTRAL_100 },
  code: { marginTop: CustomSpacing(2), letterSpacing: 1.5 },
  copy: { paddingHorizontal: CustomSpacing(20) },
});
