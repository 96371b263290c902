import { useState } from 'react';
import { useStores } from '@/stores/useStores';

/** Has a reset link sent to a registered address. For an observer. */
export function useResetEmail() {
  const { password } = useStores().authStore;
  const [email, setEmail] = useState('');
  const [isSent, setIsSent] = useState(false);

  const sendLink = () =>
    password.forgotPassword({ data: { mode: '', email }, onSuccess: () => setIsSent(true) });

  return {
    email,
    setEmail,
    isBusy: password.requestCheckEmailLoading || password.requestForgotPasswordLoading,
    handleSubmit: () => password.checkEmail({ data: { email }, onSuccess: sendLink }),
    notice: { email, isVisible: isSent, onClose: () => setIsSent(false) },
  };
}
