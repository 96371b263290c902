import { svgIcons } from '@/assets';

export const CHANNELS = {
  whatsapp: { icon: svgIcons.WHATSAPP, notice: 'We have sent a verification code via WhatsApp to' },
  sms: { icon: svgIcons.SMARTPHONE_SMS_ICON, notice: 'We have sent a verification code via SMS to' },
  email: { icon: svgIcons.EMAIL_PINK, notice: 'We have sent a verification code via email to' },
} as const;
