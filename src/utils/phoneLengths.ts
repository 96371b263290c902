import { Metadata } from 'libphonenumber-js/core';
import mobileMetadata from 'libphonenumber-js/mobile/metadata';
import type { PhoneLengths } from '@/types/address';

// The library's declarations leave out the plan's descriptions by kind of number.
declare module 'libphonenumber-js/core' {
  interface NumberingPlan {
    type(name: 'MOBILE'): { possibleLengths(): number[] | undefined } | undefined;
  }
}

/** How many digits a mobile number has after `callingCode`; null for a code that no region uses. */
export function phoneNumberLengthValidator(callingCode?: string | null): PhoneLengths | null {
  const code = callingCode ? callingCode.replace('+', '') : '62';
  const region = mobileMetadata.country_calling_codes[code]?.[0];
  if (!region) return null;

  const metadata = new Metadata(mobileMetadata);
  metadata.selectNumberingPlan(region);
  const lengths = metadata.numberingPlan?.type('MOBILE')?.possibleLengths();
  if (!lengths?.length) return null;

  return {
    country_code: code,
    region_code: region,
    min_length: Math.min(...lengths),
    max_length: Math.max(...lengths),
  };
}
