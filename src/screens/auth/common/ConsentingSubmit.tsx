import { useState } from 'react';
import { Keyboard } from 'react-native';
import { isVietnam } from '@/utils/session';
import { AuthButton } from './AuthButton';
import { ModalLegalStatementsRegister } from './ModalLegalStatementsRegister';

interface ConsentingSubmitProps {
  label: string;
  disabled: boolean;
  onSubmit: () => void;
}

/** Submits at once in Vietnam; elsewhere once the user has agreed to the legal statements. */
export function ConsentingSubmit({ label, disabled, onSubmit }: ConsentingSubmitProps) {
  const [isAsking, setIsAsking] = useState(false);

  function press() {
    Keyboard.dismiss();
    if (isVietnam()) onSubmit();
    else setIsAsking(true);
  }

  function agree() {
    setIsAsking(false);
    onSubmit();
  }

  return (
    <>
      <AuthButton label={label} disabled={disabled} onPress={press} />
      <ModalLegalStatementsRegister
        modalVisible={isAsking}
        onPress={agree}
        onClose={() => setIsAsking(false)}
      />
    </>
  );
}
