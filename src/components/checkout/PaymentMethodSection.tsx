import { Pressable, StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { PAYMENT_TYPES } from '@/config/paymentTypes';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { PaymentMethod, SelectedCard } from '@/types/payment';
import { ccMaskedFormat } from '@/utils/text';
import { Image } from '../Image/Image';
import { Icon } from '../icons/Icon';
import { CardBrand } from '../payment/card/CardBrand';
import { Text } from '../Text/Text';
import { BubbleNote } from './BubbleNote';
import { CheckoutBlock } from './CheckoutBlock';

interface PaymentMethodSectionProps {
  onPress: () => void;
  selectedPaymentMethod: PaymentMethod | null;
  addedData: SelectedCard | null;
  /** What is left to pay. */
  eGiftValue?: number;
}

export function PaymentMethodSection({
  onPress,
  selectedPaymentMethod: method,
  addedData,
  eGiftValue,
}: PaymentMethodSectionProps) {
  function choice() {
    if (!method) return <NoMethod />;
    if (method.code === PAYMENT_TYPES.CARD && addedData) return <CCMethod data={addedData} />;
    return <DefaultMethod data={method} />;
  }

  return (
    <CheckoutBlock title={t('Payment Method')}>
      {eGiftValue ? (
        <Pressable role="button" style={styles.row} onPress={() => onPress()}>
          {choice()}
        </Pressable>
      ) : (
        <BubbleNote>
          <Text>{t('PAYMENT_NOT_SELECTED')}</Text>
        </BubbleNote>
      )}
    </CheckoutBlock>
  );
}

const NoMethod = () => (
  <>
    <Icon xml={svgIcons.DEFAULT_PAYMENT_METHOD_ICON} width={24} height={24} />
    <Text type="textBaseBold" style={Layout.flex}>
      {t('Select Payment Method')}
    </Text>
    <Icon xml={svgIcons.CHEVRON_RIGHT_ICON} fill={Colors.BUTTON_RED} width={8} height={14} />
  </>
);

const CCMethod = ({ data }: { data: SelectedCard }) => (
  <>
    <CardBrand maskedCard={data.masked_card} />
    <Text type="textBaseBold" style={Layout.flex}>
      {ccMaskedFormat(data.masked_card)}
    </Text>
    <Text type="textBaseBold" style={styles.change}>
      {t('CHANGE_PAYMENT_DETAILS')}
    </Text>
  </>
);

function DefaultMethod({ data }: { data: PaymentMethod }) {
  const account = data.code === PAYMENT_TYPES.BANK_TRANSFER ? data.bank_transfer_list : undefined;
  const bank = account?.bank?.name?.trim().replace(/^bank\s*/i, '');
  const name = bank ? `${bank} Bank Transfer` : data.name;

  return (
    <>
      <Image source={{ uri: account?.logo ?? data.logo }} style={styles.logo} />
      <Text type="textBaseBold" style={Layout.flex}>
        {t(data.phone_no ? `${name} (${data.phone_no})` : name)}
      </Text>
      <Text type="textBaseBold" style={styles.change}>
        {t('Change')}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    ...Layout.flexRowCenter,
    gap: CustomSpacing(12),
    minHeight: CustomSpacing(52),
    padding: CustomSpacing(12),
    borderWidth: 1,
    borderRadius: CustomSpacing(8),
    borderColor: Colors.NEUTRAL_300,
  },
  logo: { width: CustomSpacing(32), height: CustomSpacing(25) },
  change: { color: Colors.BUTTON_RED },
});
