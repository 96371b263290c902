/*
 * Builds the country list on each call. A country whose name MARKET_COUNTRY also holds takes its
 * id from there, so the two must spell it alike; the others derive one from the name.
 */
import { idOf } from '../kit/random';
import { flagPicture } from '../pictures/addresses';
import { MARKET_COUNTRY } from './regions';

const ROWS = [
  ['Indonesia', '+62', 'id'],
  ['Vietnam', '+84', 'vn'],
  ['Japan', '+81', 'jp'],
  ['South Korea', '+82', 'kr'],
  ['Thailand', '+66', 'th'],
  ['United States', '+1', 'us'],
] as const;

export const countries = () =>
  ROWS.map(([name, phone_code, code]) => ({
    _id:
      Object.values(MARKET_COUNTRY).find((country) => country.name === name)?.id ?? idOf(`country ${name}`),
    name,
    phone_code,
    flag: flagPicture(code),
    is_active: true,
  }));
