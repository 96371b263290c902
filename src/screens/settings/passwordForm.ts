import { type TextKey, t } from '@/i18n';
import { isVietnam } from '@/utils/session';

const FIELDS = {
  current: { tag: 'Passsword', whenEmpty: 'please_input_current_password' },
  next: { tag: 'Passsword baru', whenEmpty: 'please_input_new_password' },
  confirmation: { tag: 'Konfirmasi password', whenEmpty: 'please_input_confirm_password' },
} as const;
const SHORTEST = 6;

export type PasswordField = keyof typeof FIELDS;
export type PasswordForm = Record<'texts' | 'messages', Record<PasswordField, string>>;

const BLANK = { current: '', next: '', confirmation: '' };
export const EMPTY_PASSWORD_FORM: PasswordForm = { texts: BLANK, messages: BLANK };

function fieldMessage(field: PasswordField, texts: PasswordForm['texts']) {
  const { tag, whenEmpty } = FIELDS[field];
  const say = (vietnameseKey: TextKey, indonesian: string) =>
    isVietnam() ? t(vietnameseKey) : `${tag} ${indonesian}`;

  if (!texts[field]) return say(whenEmpty, 'belum isi');
  if (texts[field].length < SHORTEST) return say('minimum_password_6', 'minimum 6 karakter');
  if (field === 'next' && texts.next === texts.current)
    return say('new_password_cannot_same_as_current_password', 'tidak boleh sama');
  return '';
}

/** The form after one field has changed. */
export function typePassword(form: PasswordForm, field: PasswordField, text: string): PasswordForm {
  const texts = { ...form.texts, [field]: text };
  const messages = { ...form.messages, [field]: fieldMessage(field, texts) };
  if (texts.next.length >= SHORTEST && texts.confirmation.length >= SHORTEST) {
    messages.confirmation = texts.next === texts.confirmation ? '' : t('Konfirmasi password tidak sesuai');
  }
  return { texts, messages };
}

export const maySendPassword = ({ texts, messages }: PasswordForm) =>
  Object.values(texts).every(Boolean) && !Object.values(messages).some(Boolean);
