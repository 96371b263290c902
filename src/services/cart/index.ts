import { lines } from './lines';
import { offers } from './offers';
import { vouchers } from './vouchers';

export const cartService = { ...lines, ...offers, ...vouchers };
