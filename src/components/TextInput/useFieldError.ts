import { useEffect, useState } from 'react';
import { useStableCallback } from '@/hooks/useStableCallback';

export interface FieldErrors {
  /** The caller's verdict on the text. It shows once the field holds text, or is pressed, edited or left. */
  errorValidator?: string;
  /**
   * Shows at once and outranks `errorValidator`. Three words are not shown: "valid" clears every error;
   * "show_username_suggestion" and "error_phone_number" mark the row and leave the message to the caller.
   */
  errorMessage?: string | false;
}

const SHOWN_BY_CALLER = ['show_username_suggestion', 'error_phone_number'];

export function useFieldError(value: string | undefined, { errorValidator, errorMessage }: FieldErrors) {
  const [checked, setChecked] = useState('');
  const [checks, setChecks] = useState(0);
  const isValid = errorMessage === 'valid';

  const takeVerdict = useStableCallback(() =>
    setChecked(isValid ? '' : errorMessage || errorValidator || ''),
  );

  useEffect(() => {
    if (value) takeVerdict();
  }, [value, takeVerdict]);

  // After the render that follows the event, so that the verdict is on the new text and not the one before.
  useEffect(() => {
    if (checks > 0) takeVerdict();
  }, [checks, takeVerdict]);

  const error = isValid ? '' : errorMessage || checked;
  return {
    isInForce: error !== '',
    line: SHOWN_BY_CALLER.includes(error) ? '' : error,
    check: () => setChecks((count) => count + 1),
  };
}
