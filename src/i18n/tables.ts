import { CHECKOUT_ID } from './id/checkout';
import { COLLECTION_ID } from './id/collection';
import { PROFILE_ID } from './id/profile';
import { REVIEW_ID } from './id/review';
import { SCAN_ID } from './id/scan';
import { SHOP_ID } from './id/shop';
import { SIGN_IN_ID } from './id/signIn';
import { SORT_ID } from './id/sort';
import { AS_WRITTEN_VN } from './vn/asWritten';
import { CHECKOUT_VN } from './vn/checkout';
import { COLLECTION_VN } from './vn/collection';
import { LABELS_VN } from './vn/labels';
import { PROFILE_VN } from './vn/profile';
import { REVIEW_VN } from './vn/review';
import { SCAN_VN } from './vn/scan';
import { SHOP_VN } from './vn/shop';
import { SIGN_IN_VN } from './vn/signIn';
import { SORT_VN } from './vn/sort';

/** Key to text. An English or Indonesian phrase that is its own Indonesian text needs no `id` entry. */
export type TranslationTable = Readonly<Record<string, string>>;

// A key stands in one section only.
export const SECTIONS = [
  { id: {}, vn: LABELS_VN },
  { id: {}, vn: AS_WRITTEN_VN },
  { id: REVIEW_ID, vn: REVIEW_VN },
  { id: SHOP_ID, vn: SHOP_VN },
  { id: SCAN_ID, vn: SCAN_VN },
  { id: COLLECTION_ID, vn: COLLECTION_VN },
  { id: PROFILE_ID, vn: PROFILE_VN },
  { id: SIGN_IN_ID, vn: SIGN_IN_VN },
  { id: CHECKOUT_ID, vn: CHECKOUT_VN },
  { id: SORT_ID, vn: SORT_VN },
];

// Keys that hold a setting are plain strings to the compiler, and would let every text pass.
type KeysOf<Table> = Table extends unknown
  ? keyof { [Key in keyof Table as string extends Key ? never : Key]: unknown }
  : never;

export type TextKey = KeysOf<(typeof SECTIONS)[number]['vn']>;

const merge = (language: 'id' | 'vn'): TranslationTable =>
  Object.assign({}, ...SECTIONS.map((section) => section[language]));

export const ID_LOCALIZATION = merge('id');
export const VN_LOCALIZATION = merge('vn');
