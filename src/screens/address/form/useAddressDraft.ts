import { useState } from 'react';
import { useCallingCode } from '@/components';
import { regionalLengthMessage } from '@/components/account/phone/phoneRules';
import { useStores } from '@/stores/useStores';
import type { Address } from '@/types/address';
import { separateCountryCode } from '@/utils/phone';
import { isVietnam } from '@/utils/session';
import { regionKey } from '../region/regionPicks';
import {
  type AddressDraft,
  bodyOf,
  differsFrom,
  draftOf,
  EMPTY_DRAFT,
  isFilledIn,
  withoutPin,
} from './addressDraft';

/** What the form holds, for a new address or for `item`. */
export function useAddressDraft(item?: Address) {
  const { addresses } = useStores().profileStore;
  // The map saves its pin into the book, so the book's record is newer than the one the form was given.
  const saved = item && (addresses.list.find(({ _id }) => _id === item._id) ?? item);
  // Only what was entered is kept here. All else follows the saved record: a new pin also makes it the main address.
  const [entered, setEntered] = useState<Partial<AddressDraft>>({});
  const callingCode = useCallingCode();

  const savedPhone = separateCountryCode(saved?.phone ?? '', callingCode.country.phone_code);
  const filledIn = { ...(saved ? draftOf(saved, savedPhone.localNumber) : EMPTY_DRAFT), ...entered };
  const isRegionChanged = saved !== undefined && regionKey(filledIn) !== regionKey(saved);
  const draft = isRegionChanged ? withoutPin(filledIn) : filledIn;

  const savedCode = savedPhone.countryCode;
  const savedCountry = callingCode.picker.countryList?.find(({ phone_code }) => phone_code === savedCode);
  const country =
    callingCode.picked ??
    savedCountry ??
    (savedCode === callingCode.country.phone_code ? callingCode.country : { phone_code: savedCode });
  const { phone_code } = country;
  // A saved number is judged once it or its calling code is changed.
  const isPhoneChanged = entered.phone !== undefined || (saved && callingCode.picked);
  const phoneError = isPhoneChanged ? regionalLengthMessage(draft.phone, phone_code) : '';

  const edit = (change: Partial<AddressDraft>) => setEntered((current) => ({ ...current, ...change }));
  const hasNews = !saved || saved.lat_long !== item?.lat_long || differsFrom(saved, draft, phone_code);

  return {
    saved,
    draft,
    body: bodyOf(draft, phone_code),
    country,
    callingCode,
    phoneError,
    isRegionChanged,
    canSave: !phoneError && hasNews && isFilledIn(draft, isVietnam()),
    edit,
  };
}

export type AddressForm = ReturnType<typeof useAddressDraft>;
