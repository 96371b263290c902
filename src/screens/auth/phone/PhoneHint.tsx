import { InlineLink, Text } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { t } from '@/i18n';

interface PhoneHintProps {
  text: string;
  isChecking: boolean;
  /** Good news: the number's owner only has to activate the account. */
  isInStoreAccount: boolean;
  onActivate: () => void;
}

export function PhoneHint({ text, isChecking, isInStoreAccount, onActivate }: PhoneHintProps) {
  if (!text) return null;
  const colour = isInStoreAccount ? formStyles.green : formStyles.red;
  return (
    <Text style={[formStyles.hint, !isChecking && colour]}>
      {isInStoreAccount ? `${text} ` : text}
      {isInStoreAccount && <InlineLink onPress={onActivate}>{t('ACTIVATE_YOUR_ACCOUNT')}</InlineLink>}
    </Text>
  );
}
