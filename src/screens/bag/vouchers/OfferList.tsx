import { useState } from 'react';
import { ModalVoucher, Text, useSheet, type VoucherDetail, VStack } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing } from '@/theme';
import type { BankPromotion, Voucher } from '@/types/offers';
import { isPromotionAvailable, isVoucherAvailable, type OfferChoices } from './offerRules';
import { type OfferTexts, promotionTexts, voucherTexts } from './offerTexts';
import { VoucherCard } from './VoucherCard';

interface ListProps<Offer> {
  data: Offer[] | null;
  choices: OfferChoices;
  onSelect: (offer: Offer | null) => void;
}

interface OfferListProps<Offer> extends ListProps<Offer> {
  title: string;
  chosen: Offer | null;
  keyOf: (offer: Offer) => string;
  textsOf: (offer: Offer) => OfferTexts;
  isAvailable: (offer: Offer, choices: OfferChoices) => boolean;
}

function OfferList<Offer>({
  title,
  data,
  chosen,
  choices,
  keyOf,
  textsOf,
  isAvailable,
  onSelect,
}: OfferListProps<Offer>) {
  const sheet = useSheet();
  const [shown, setShown] = useState<VoucherDetail>();
  if (!data?.length) return null;

  return (
    <VStack role="radiogroup" aria-label={title} gap={CustomSpacing(12)}>
      <Text role="heading" type="baseMediumBold">
        {title}
      </Text>
      {data.map((offer) => {
        const { detail, ...texts } = textsOf(offer);
        const selected = chosen !== null && keyOf(chosen) === keyOf(offer);
        return (
          <VoucherCard
            {...texts}
            key={keyOf(offer)}
            available={isAvailable(offer, choices)}
            selected={selected}
            onSelect={() => onSelect(selected ? null : offer)}
            onPress={() => {
              setShown(detail);
              sheet.present();
            }}
          />
        );
      })}
      <ModalVoucher {...shown} sheet={sheet} />
    </VStack>
  );
}

export const VoucherList = (props: ListProps<Voucher>) => (
  <OfferList
    {...props}
    title={t('Available Vouchers')}
    chosen={props.choices.voucher}
    keyOf={(voucher) => voucher._id}
    textsOf={voucherTexts}
    isAvailable={isVoucherAvailable}
  />
);

export const PaymentPromotionList = (props: ListProps<BankPromotion>) => (
  <OfferList
    {...props}
    title="Payment Promotion"
    chosen={props.choices.promotion}
    keyOf={(promotion) => promotion.id_bank_promotion}
    textsOf={promotionTexts}
    isAvailable={isPromotionAvailable}
  />
);
