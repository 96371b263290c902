import { encodeComponent } from '@/utils/address';
import { isRecord } from '@/utils/records';

/**
 * Leaves the punctuation of JSON as it is and escapes whatever could end a value or be misread in one.
 * Brackets are escaped too: iOS encodes a whole address over again when it meets a character that an
 * address cannot hold, which would encode every "%" twice.
 */
const encodeLightly = (text: string) => encodeComponent(text).replace(/%(24|2C|3A)/g, decodeURIComponent);

function encodeValue(key: string, value: unknown) {
  if (key === 'filter' && typeof value === 'object') return encodeLightly(JSON.stringify(value));
  if (key === 'fields') return encodeLightly(String(value));
  const holdsRecords = isRecord(value) || (Array.isArray(value) && value.some(isRecord));
  return encodeComponent(holdsRecords ? JSON.stringify(value) : String(value));
}

/** The back ends' query convention. Every key is written; one without a value as "undefined" or "null". */
export const serializeParams = (params: Record<string, unknown>) =>
  Object.entries(params)
    .map(([key, value]) => `${encodeComponent(key)}=${encodeValue(key, value)}`)
    .join('&');
