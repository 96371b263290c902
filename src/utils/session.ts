import type { SessionRecord } from '@/types/session';

type Session = Readonly<Pick<SessionRecord, 'user' | 'authenticated' | 'country' | 'language'>>;

let session: Session = { user: null, authenticated: false, country: null, language: null };

/** The session store lends itself here, so that lower layers read it live without importing it. */
export function bindSession(source: Session) {
  session = source;
}

export const currentSession = () => session;

export const isVietnam = () => session.country === 'Vietnam';

export const isGuestMode = () => !session.authenticated;
