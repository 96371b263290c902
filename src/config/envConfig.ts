import { IDENTITY } from './identity';
import { mapKeys } from './mapKeys';
import { servedSettings } from './servedSettings';
import { readSettings } from './settingRules';
import { SETTINGS } from './settings';

const settings = readSettings(SETTINGS, servedSettings);

export const envConfig = {
  ...settings,
  ...IDENTITY,
  MS_CATALOG_API_LIST: [settings.MS_CATALOG_API_URL],
  MAP_KEYS: mapKeys(settings),

  // Names of remote-configuration values
  INSIDER_SMART_RECO_STATUS_ID: 'smart_reco_status_ID',
  INSIDER_SMART_RECO_STATUS_VN: 'smart_reco_status_VN',
  INSIDER_SMART_RECO_DATA_ID: 'smart_reco_data_ID',
  INSIDER_SMART_RECO_DATA_VN: 'smart_reco_data_VN',

  // The payment method an order names when gift cards and vouchers leave nothing to pay
  EGIFT_PAYMENT_METHOD_ID: '5e5000e517a1de3bb1d7a262',
  EGIFT_PAYMENT_METHOD_CODE: 'gift_card',
  EGIFT_PAYMENT_METHOD_NAME: 'E-Gift Card/Voucher',
} as const;
