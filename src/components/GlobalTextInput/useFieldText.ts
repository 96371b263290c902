import { useState } from 'react';
import { withoutCallingCode } from '@/utils/phone';
import { digitsIn } from '@/utils/text';
import type { CallingCode } from './FormPhoneNumber';

export interface FieldTextOptions {
  value?: string | null;
  /** Never called when the caller gives `onChangeText`. */
  onChange?: (text: string) => void;
  /** Shown before the text, and passed up with it. */
  prefix?: string;
  /** Shown after the text, and passed up with it unless there is a prefix. */
  suffix?: string;
  /** Keeps digits only, behind the calling code. */
  isPhoneNumber?: boolean;
  countryData?: CallingCode | null;
  maxLength?: number;
}

/** The text on show: what was typed, until the caller's `value` changes. */
export function useFieldText({
  value,
  onChange,
  prefix,
  suffix,
  isPhoneNumber,
  countryData,
  maxLength,
}: FieldTextOptions) {
  const given = value ?? '';
  const [text, setText] = useState(given);
  const [lastGiven, setLastGiven] = useState(given);
  const withAffix = (bare: string) => (prefix ? prefix + bare : bare + (suffix ?? ''));

  if (given !== lastGiven) {
    setLastGiven(given);
    // The caller's echo of an edit holds the affix, which would otherwise double at every keystroke.
    if (given !== withAffix(text)) setText(given);
  }

  function edit(typed: string) {
    const cleaned = isPhoneNumber
      ? digitsIn(withoutCallingCode(typed, countryData?.phone_code)).slice(0, maxLength)
      : typed;
    setText(cleaned);
    onChange?.(withAffix(cleaned));
  }

  // A phone field's owner may refuse an edit, such as a leading zero, which then must not stay on show.
  return [isPhoneNumber && onChange && typeof value === 'string' ? value : text, edit] as const;
}
