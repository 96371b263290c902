export { i18n as default, reloadI18n, t } from './i18n';
