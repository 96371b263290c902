export type TranslationTable = Record<string, string>;

export const ID_LOCALIZATION: TranslationTable = {};
export const VN_LOCALIZATION: TranslationTable = {};
