import { CHECKOUT_ID } from './id/checkout';
import { COLLECTION_ID } from './id/collection';
import { PROFILE_ID } from './id/profile';
import { REVIEW_ID } from './id/review';
import { SCAN_ID } from './id/scan';
import { SHOP_ID } from './id/shop';
import { SIGN_IN_ID } from './id/signIn';
import { SORT_ID } from './id/sort';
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

type TranslationTables = { id: TranslationTable; vn: TranslationTable };

const LABEL_LOCALIZATION = { id: {}, vn: LABELS_VN };
const REVIEW_LOCALIZATION = { id: REVIEW_ID, vn: REVIEW_VN };
const SHOP_LOCALIZATION = { id: SHOP_ID, vn: SHOP_VN };
const SCAN_LOCALIZATION = { id: SCAN_ID, vn: SCAN_VN };
const COLLECTION_LOCALIZATION = { id: COLLECTION_ID, vn: COLLECTION_VN };
const PROFILE_LOCALIZATION = { id: PROFILE_ID, vn: PROFILE_VN };
const SIGN_IN_LOCALIZATION = { id: SIGN_IN_ID, vn: SIGN_IN_VN };
const CHECKOUT_LOCALIZATION = { id: CHECKOUT_ID, vn: CHECKOUT_VN };
const SORT_LOCALIZATION = { id: SORT_ID, vn: SORT_VN };

// The order matters: where two sections hold a key, the later one wins.
const SECTIONS: TranslationTables[] = [
  LABEL_LOCALIZATION,
  REVIEW_LOCALIZATION,
  SHOP_LOCALIZATION,
  SCAN_LOCALIZATION,
  COLLECTION_LOCALIZATION,
  PROFILE_LOCALIZATION,
  SIGN_IN_LOCALIZATION,
  CHECKOUT_LOCALIZATION,
  SORT_LOCALIZATION,
];

const merge = (language: keyof TranslationTables): TranslationTable =>
  Object.assign({}, ...SECTIONS.map((section) => section[language]));

export const ID_LOCALIZATION = merge('id');
export const VN_LOCALIZATION = merge('vn');
