import { useFocusEffect } from '@react-navigation/native';
import { when } from 'mobx';
import { useCallback, useState } from 'react';
import { useCallingCode } from '@/components/account/callingCode/useCallingCode';
import { regionalLengthMessage } from '@/components/account/phone/phoneRules';
import { useStableCallback } from '@/hooks/useStableCallback';
import { useStores } from '@/stores/useStores';
import type { Address } from '@/types/address';
import { separateCountryCode } from '@/utils/phone';
import { isVietnam } from '@/utils/session';
import type { FullRegion } from '../region/regionPicks';
import { type AddressDraft, bodyOf, differsFrom, draftOf, EMPTY_DRAFT, isFilledIn } from './addressDraft';

/** What the form holds, for a new address or for `item`. */
export function useAddressDraft(item?: Address) {
  const { addresses } = useStores().profileStore;
  // The map saves its pin into the book, so the book's record is newer than the one the form was given.
  const findSaved = () => item && (addresses.list.find(({ _id }) => _id === item._id) ?? item);
  const saved = findSaved();
  const [draft, setDraft] = useState(saved ? draftOf(saved) : EMPTY_DRAFT);
  const [phoneError, setPhoneError] = useState('');
  const [isRegionChanged, setRegionChanged] = useState(false);
  const callingCode = useCallingCode();

  const refill = useStableCallback(() => {
    const current = findSaved();
    if (!current) return;
    setDraft(draftOf(current));
    setPhoneError('');
    setRegionChanged(false);
    callingCode.reset();
  });
  // What an earlier form or the map has left on its way changes what this one starts from.
  useFocusEffect(useCallback(() => when(() => !addresses.isSaving, refill), [addresses, refill]));

  const savedCode = separateCountryCode(saved?.phone ?? '', callingCode.country.phone_code).countryCode;
  const savedCountry = callingCode.picker.countryList?.find(({ phone_code }) => phone_code === savedCode);
  const country =
    callingCode.picked ??
    savedCountry ??
    (savedCode === callingCode.country.phone_code ? callingCode.country : { phone_code: savedCode });
  const { phone_code } = country;

  const edit = (change: Partial<AddressDraft>) => setDraft((current) => ({ ...current, ...change }));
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
    editPhone(phone: string) {
      edit({ phone });
      setPhoneError(regionalLengthMessage(phone, phone_code));
    },
    pickRegion(region: FullRegion) {
      edit({ ...region, lat_long: '', address_from_map: undefined });
      setRegionChanged(true);
    },
  };
}

export type AddressForm = ReturnType<typeof useAddressDraft>;
