export { i18n as default, reloadI18n, t } from './i18n';
export { POINTS_DISCLAIMER, TIER_DESCRIPTIONS } from './longKeys';
export type { TextKey } from './tables';
