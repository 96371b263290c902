import { useState } from 'react';
import { isSameEmail, passes, SAME_EMAIL } from '@/components/account/fields/fieldRules';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { emailValidator } from '@/utils/validators';

/** The e-mail address of a new account. An answer about an address the field no longer holds does not count. */
export function useEmailField(guardianEmail: string, initial = '') {
  const { registration } = useStores().authStore;
  const [value, setValue] = useState(initial);
  const [registered, setRegistered] = useState<string[]>([]);

  async function ask(email: string) {
    if (isSameEmail(email, guardianEmail) || !passes(emailValidator(email))) return;
    const outcome = await registration.emailCheckData({ email });
    if (outcome.status === 'fulfilled' && outcome.data) setRegistered((known) => [...known, email]);
  }

  function choose(email: string) {
    setValue(email);
    void ask(email);
  }

  function objectionTo(email: string) {
    if (isSameEmail(email, guardianEmail)) return t(SAME_EMAIL);
    return registered.includes(email) ? t('Email already registered with KIVO') : '';
  }

  const objection = objectionTo(value);
  return {
    value,
    setValue,
    choose,
    check: () => void ask(value),
    objection,
    isAcceptable: passes(emailValidator(value)) && !objection,
  };
}
