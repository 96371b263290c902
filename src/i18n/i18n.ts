import { createInstance } from 'i18next';
import { createAtom } from 'mobx';
import { initReactI18next } from 'react-i18next';
import { loadSessionRecord } from '@/platform/sessionRecord';
import { ID_LOCALIZATION, type TextKey, type TranslationTable, VN_LOCALIZATION } from './tables';

const TABLES: Partial<Record<string, TranslationTable>> = { id: ID_LOCALIZATION, vn: VN_LOCALIZATION };

export const i18n = createInstance();

i18n.use(initReactI18next).init({
  resources: { id: { translation: ID_LOCALIZATION }, vn: { translation: VN_LOCALIZATION } },
  lng: 'id',
  fallbackLng: false,
  // Whole sentences and server messages serve as keys, so no character of a key is a separator.
  keySeparator: false,
  nsSeparator: false,
  returnEmptyString: true,
  interpolation: { escapeValue: false },
  initAsync: false,
  showSupportNotice: false,
});

async function initializeI18n() {
  const record = await loadSessionRecord();
  if (record) await i18n.changeLanguage(record.language || 'id');
}

/** Takes up the stored language. Call it once a change of country has been stored. */
export const reloadI18n = initializeI18n;

void initializeI18n();

// The language changes a moment after the country does, so observers need to hear of it separately.
const language = createAtom('language');
i18n.on('languageChanged', () => language.reportChanged());

/**
 * The text of `key` in the session's language; the key itself when the table lacks it. A key that the code spells out
 * has to be in the Vietnamese table; one that comes with data may lack a text.
 */
export function t<Key extends string>(
  key: string extends Key ? Key : TextKey,
  params?: Record<string, string | number | undefined>,
): string {
  language.reportObserved();
  // Most texts have nothing to fill in, and a screen asks for hundreds.
  const text = TABLES[i18n.language]?.[key];
  if (typeof text === 'string' && !text.includes('{{')) return text;
  // Without `nest: false`, a "$t(…)" inside a server message would be looked up in turn.
  return i18n.t(key, { replace: params ?? {}, nest: false });
}
