import { idOf } from '../kit/random';

export type Market = 'id' | 'vn';

export interface Account {
  _id: string;
  user_name: string;
  first_name: string;
  last_name: string;
  email: string;
  /** Without the calling code. */
  phone_no: string;
  password: string;
  market: Market;
}

/** The sandbox sends no messages; this is every one-time code. */
export const ONE_TIME_CODE = '123456';

export function account(name: string, market: Market, phone_no: string, user_name?: string): Account {
  const [first_name = '', ...rest] = name.split(' ');
  const handle = user_name ?? first_name.toLowerCase();
  return {
    _id: idOf(`member ${handle}`),
    user_name: handle,
    first_name,
    last_name: rest.join(' '),
    email: `${handle}@kivo.example`,
    phone_no,
    password: 'Sandbox123',
    market,
  };
}

/** The accounts to sign in with. */
export const ACCOUNTS = {
  /** Members with a full history: addresses, orders, reviews, points. */
  sari: account('Sari Wulandari', 'id', '81200000001'),
  linh: account('Linh Nguyễn', 'vn', '900000001'),
  /** Members who have only just registered. */
  dewi: account('Dewi Lestari', 'id', '81200000002'),
  mai: account('Mai Trần', 'vn', '900000002'),
};

/** Accounts in a state that the sign-in screens treat specially. */
export const SPECIAL_ACCOUNTS = {
  registeredInStore: account('Rina Kusuma', 'id', '81200000003'),
  registeredInStoreVn: account('Thu Phạm', 'vn', '900000003'),
  activatedInStore: account('Putri Anggraini', 'id', '81200000004'),
  deleted: account('Wati Susanti', 'id', '81200000005'),
};
