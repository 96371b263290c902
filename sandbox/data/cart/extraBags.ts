import { idOf } from '../../kit/random';
import { categoryTile } from '../../pictures/addresses';
import type { Market } from '../accounts';
import { localAmount } from '../catalog/prices';
import { wording } from './carts';

const ROWS = [
  { name: 'Tas Kado Tavrine', nameInVietnam: 'Túi Quà Tavrine', fee: 10_000, hue: 340 },
  { name: 'Kotak Kado Premium', nameInVietnam: 'Hộp Quà Cao Cấp', fee: 25_000, hue: 40 },
];

export const extraBagsOf = (market: Market) =>
  ROWS.map(({ name, nameInVietnam, fee, hue }) => ({
    _id: idOf(`extra bag ${name}`),
    name: wording(market, name, nameInVietnam),
    fee: localAmount(fee, market),
    image_url: categoryTile('box', hue),
  }));
