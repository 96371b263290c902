export type QrAction =
  | { kind: 'store'; qrCode: string }
  | { kind: 'chat'; mobileNumber?: string; message?: string }
  | { kind: 'invitation' }
  | { kind: 'signIn' }
  | { kind: 'invalid' };

const STORE_PREFIX = 'kivo-store';
const MARKERS = [
  'action=register',
  'action=cs',
  'action=login',
  STORE_PREFIX,
  'register/',
  'by-image-invitation',
];
const NUMBER_OR_NOTHING = /^([+-]?(\d+(\.\d*)?|\.\d+)(e[+-]?\d+)?)?$/i;

function parse(text: string) {
  try {
    return new URL(text);
  } catch {
    return undefined;
  }
}

const queryValue = (text: string) => parse(text)?.searchParams.get('value') ?? '';

function chatAction(link: string, chatPrefix: string): QrAction {
  const url = parse(link);
  const place = url ? url.host + url.pathname : '';
  if (!url || !place.startsWith(chatPrefix)) return { kind: 'chat' };
  const [mobileNumber] = place.slice(chatPrefix.length).split('/');
  return { kind: 'chat', mobileNumber, message: url.searchParams.get('text') ?? undefined };
}

/** What a QR code asks for. The tests are case-sensitive, and the first that applies decides. */
export function qrAction(
  text: string,
  { chatUrl, authenticated }: { chatUrl: string; authenticated: boolean },
): QrAction {
  const chatPrefix = `${chatUrl.replace(/^\w+:\/\//, '')}/`;
  const has = (...markers: string[]) => markers.some((marker) => text.includes(marker));

  if (!has(...MARKERS, chatPrefix)) return { kind: 'invalid' };
  if (text.startsWith(STORE_PREFIX))
    return authenticated ? { kind: 'store', qrCode: text } : { kind: 'signIn' };
  if (has('register', 'by-image-invitation')) return { kind: 'invitation' };
  if (has('action=cs')) return chatAction(queryValue(text), chatPrefix);
  if (has(chatPrefix)) return chatAction(text, chatPrefix);
  if (!has('action=login')) return { kind: 'invalid' };
  if (!authenticated) return { kind: 'signIn' };
  const qrCode = queryValue(text);
  return qrCode.startsWith(STORE_PREFIX) ? { kind: 'store', qrCode } : { kind: 'invalid' };
}

/** Finds the store that "kivo-store12-anything" names: a number is its short id. */
export function storeFilter(qrCode: string) {
  const code = qrCode.replace(STORE_PREFIX, '').split('-')[0]?.trim() ?? '';
  return NUMBER_OR_NOTHING.test(code) ? { id: code } : { _id: code };
}
