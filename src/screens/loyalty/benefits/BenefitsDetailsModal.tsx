import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import {
  BaseModal,
  GlobalButton,
  HtmlText,
  Icon,
  type SheetHandle,
  Spacer,
  Text,
  VStack,
} from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { BenefitVoucher } from '@/types/loyalty';
import { copyToClipboard } from '@/utils/clipboard';
import { describeVoucher } from './describeVoucher';

interface BenefitsDetailsModalProps {
  innerRef: Ref<SheetHandle>;
  close: () => void;
  data?: BenefitVoucher | null;
  isNonIndonesia?: boolean;
}

const LIST_TAGS = {
  ul: { marginVertical: 0, paddingLeft: CustomSpacing(12) },
  li: { paddingLeft: CustomSpacing(8), marginBottom: CustomSpacing(4) },
};

/** No screen shows it today. */
export function BenefitsDetailsModal({ innerRef, close, data, isNonIndonesia }: BenefitsDetailsModalProps) {
  if (!data) return null;
  const { title, facts, terms } = describeVoucher(data, isNonIndonesia ? 'vi' : 'id');
  const { code } = data;

  return (
    <BaseModal
      enableDynamicSizing
      scrollable
      withToast
      innerRef={innerRef}
      headerParams={{ title: title.toUpperCase() }}
      footerButton={() => (
        <View>
          {code ? <CodeBar code={code} /> : null}
          <Spacer bottomSafeAreaHeight />
        </View>
      )}
      onClose={close}
    >
      <VStack gap={CustomSpacing(16)} horizontal={CustomSpacing(16)} bottom={CustomSpacing(16)}>
        <Text>{data.description}</Text>
        {facts.length > 0 && (
          <View style={styles.block}>
            {facts.map(({ icon, label, value }) => (
              <View key={label} style={styles.row}>
                <Icon xml={icon} width={32} height={33} />
                <Fact label={label} value={value} />
              </View>
            ))}
          </View>
        )}
        <Text type="textBaseBold">{t('Terms & Conditions')}</Text>
        <HtmlText html={terms} tagsStyles={LIST_TAGS} />
      </VStack>
    </BaseModal>
  );
}

const CodeBar = ({ code }: { code: string }) => (
  <View style={[styles.block, styles.row, styles.bar]}>
    <Icon xml={svgIcons.VOUCHER_KIVO_LUSTREL} width={32} height={33} />
    <Fact label={t('Kode Voucher')} value={code.toUpperCase()} />
    <GlobalButton label="COPY" buttonStyle={styles.copy} onPress={() => copyToClipboard(code, 'Copied!')} />
  </View>
);

const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={Layout.flex}>
    <Text type="timeLabel">{label}</Text>
    <Text type="textBaseBold">{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  block: {
    gap: CustomSpacing(12),
    padding: CustomSpacing(12),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.ROSSIE_200,
  },
  bar: { marginHorizontal: PAGE_MARGIN, marginTop: CustomSpacing(8) },
  copy: { paddingHorizontal: PAGE_MARGIN },
  row: { ...Layout.flexRowCenter, gap: CustomSpacing(12) },
});
