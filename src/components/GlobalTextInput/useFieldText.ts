import { useState } from 'react';
import { localNumberIn } from '@/utils/phone';
import type { CallingCode } from './FormPhoneNumber';

export interface FieldTextOptions {
  value?: string | null;
  /** Never called when the caller gives `onChangeText`. */
  onChange?: (text: string) => void;
  /** Shown before the text, and passed up with it. */
  prefix?: string;
  /** Shown after the text, and passed up with it unless there is a prefix. */
  suffix?: string;
  /** Keeps only the digits that follow the calling code. */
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
    const cleaned = isPhoneNumber ? localNumberIn(typed, countryData?.phone_code).slice(0, maxLength) : typed;
    setText(cleaned);
    onChange?.(withAffix(cleaned));
  }

  return [text, edit] as const;
}
