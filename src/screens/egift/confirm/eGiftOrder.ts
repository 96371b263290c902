import type { CartUpdateRequest } from '@/types/cart';
import type { EGiftRoutes } from '@/types/routes/egift';
import { localDay, notPast } from '../common/deliveryDay';

export type EGiftEntries = EGiftRoutes['EGiftConfirmScreen'];

export const eGiftOrder = (
  entries: EGiftEntries,
  pictures: { design_url: string; design_url_wa: string },
): CartUpdateRequest => ({
  action: 'add',
  product: {
    combination_id: entries.combID,
    id: entries.id,
    is_applied_free_product: false,
    is_special_price: false,
    quantity: 1,
    special_price_voucher_id: '',
  },
  egift_info: {
    delivery_date: localDay(notPast(entries.selectedDate)),
    ...pictures,
    is_confirm: true,
    is_custom: entries.isCustom,
    message: entries.message,
    recipient_name: entries.nameReceiver,
    recipient_email: entries.emailReceiver,
    ...(entries.phoneReceiver && { recipient_phone_no: entries.phoneReceiver }),
    sender_name: entries.senderName,
  },
  is_pre_order: false,
});
