import { BundleItem, Text } from '@/components';
import { t } from '@/i18n';
import type { CartItem } from '@/types/cart';
import { customFormatDate } from '@/utils/dateUtils';
import { variantText } from '@/utils/variantTexts';

const Fact = ({ label, value }: { label: string; value?: string }) => (
  <Text type="timeLabel">
    <Text type="popoverLabel">{`${label} : `}</Text>
    {value}
  </Text>
);

/** What exactly is bought: the variant or the pack's contents, and who receives an e-gift card. */
export function LineDetails({ line }: { line: CartItem }) {
  const variant = variantText(line.detail.combination);
  const egift = line.classification === 'egift' ? line.egift_info : undefined;
  return (
    <>
      {line.is_pack ? <BundleItem pack={line.pack_detail} /> : null}
      {variant && !line.is_pack ? <Text type="timeLabel">{variant}</Text> : null}
      {egift && (
        <>
          <Fact label={t('EMAIL_EGIFT')} value={egift.recipient_email} />
          <Fact label={t('SEND_DATE_EGIFT')} value={customFormatDate(egift.delivery_date, 'DD/MM/YYYY')} />
        </>
      )}
    </>
  );
}
