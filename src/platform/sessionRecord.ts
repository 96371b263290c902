import type { SessionRecord } from '@/types/session';
import { longSecret } from './longSecret';

const secret = longSecret('user');

let lastWrite: Promise<unknown> = Promise.resolve();
let sharedRead: Promise<SessionRecord | null> | null = null;

/**
 * The stored session, or null when there is none or it cannot be read. It waits for every write begun
 * before it, so a request started right after a sign-in or a change of country already sees it.
 */
export function loadSessionRecord() {
  if (!sharedRead) {
    // A screen starts many requests at once; they share one trip to the keychain.
    const read = lastWrite.then(readRecord).finally(() => {
      if (sharedRead === read) sharedRead = null;
    });
    sharedRead = read;
  }
  return sharedRead;
}

export function saveSessionRecord({
  token,
  user,
  authenticated,
  country,
  language,
  ssoToken,
}: SessionRecord) {
  const text = JSON.stringify({ token, user, authenticated, country, language, ssoToken });
  const write = Promise.all([lastWrite, sharedRead]).then(() => secret.write(text));
  lastWrite = write.catch(() => undefined);
  sharedRead = null;
  return write;
}

async function readRecord(): Promise<SessionRecord | null> {
  try {
    const stored: Partial<SessionRecord> | null = JSON.parse((await secret.read()) ?? 'null');
    if (typeof stored !== 'object' || !stored) return null;
    const { token = null, user = null, country = null, language = null, ssoToken = null } = stored;
    return { token, user, authenticated: stored.authenticated === true, country, language, ssoToken };
  } catch {
    return null;
  }
}
