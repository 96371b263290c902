import { idOf } from '../../kit/random';
import { flagPicture } from '../../pictures/addresses';

const COUNTRIES = {
  id: 'Indonesia',
  vn: 'Vietnam',
  kr: 'Korea',
  jp: 'Japan',
  fr: 'France',
  us: 'United States',
  th: 'Thailand',
  de: 'Germany',
};

export type OriginCode = keyof typeof COUNTRIES;

export const originOf = (code: OriginCode) => ({
  country: COUNTRIES[code],
  country_tag_id: idOf(`origin ${code}`),
  flag: flagPicture(code),
});
