import { composeSms } from '@/platform/sms';
import type { Language } from '@/types/session';

const WORDING = {
  id: {
    greeting: 'Halo',
    offer:
      'Yuk, gabung ke KIVO by Tavrine dan dapatkan voucher 20% untuk belanja pertamamu di KIVO App sekarang juga!',
    download: 'Download app:',
  },
  vn: {
    greeting: 'Heyyo',
    offer:
      'Cùng vui hết nấc với Tavrine! Đăng ký ngay để rinh voucher giảm giá cho đơn hàng đầu tiên trên app KIVO nhé!',
    download: 'Tải app ngay:',
  },
};

/** Without a name it suits several recipients. */
export function invitationText(language: Language, link: string, name?: string) {
  const { greeting, offer, download } = WORDING[language];
  return [name ? `${greeting} ${name}!` : `${greeting}!`, offer, '', download, link].join('\n');
}

export function sendSMS(text: string, recipients: string[]) {
  composeSms(text, recipients).then(
    (outcome) => console.log(outcome === 'sent' ? 'SMS Sent Completed' : 'SMS Sent Cancelled'),
    () => console.log('Some error occured'),
  );
}
