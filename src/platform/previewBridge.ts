import type { PermissionStatus } from '@/types/device';
import type { Coordinates } from '@/types/offlineStore';

export type PreviewPermission = 'location' | 'camera' | 'photos' | 'contacts' | 'notifications' | 'tracking';

/** What a test or the preview's frame says the phone and its user would answer. Each has a default. */
export interface PreviewAnswers {
  /** "denied" can still be asked; an unlisted permission is granted. */
  permissions?: Partial<Record<PreviewPermission, PermissionStatus>>;
  /** The user's reply to a permission prompt. Default: granted. */
  permissionPrompt?: 'granted' | 'denied' | 'blocked';
  /** Null when the location service is off. Default: the centre of Jakarta. */
  position?: Coordinates | null;
  /** Link schemes, without "://", of the apps the phone lacks. */
  missingApps?: string[];
  contacts?: { givenName: string; familyName?: string; numbers: string[] }[];
  sms?: 'sent' | 'cancelled';
  freeStorage?: number;
  /** The name to sign in to Facebook with; null cancels. Default: the browser asks. */
  facebookAccount?: string | null;
}

/** What can reach the app from outside. */
export interface PreviewIncoming {
  push: Record<string, string>;
  notificationPress: Record<string, string>;
  link: string;
  shake: undefined;
  back: undefined;
}

export interface PreviewNavigation {
  closeScreens(): void;
  open(name: string, params?: object, tab?: string): void;
  currentRoute(): { key: string; name: string; params?: object } | undefined;
}

export interface PreviewBridge {
  /** Everything the app handed to the outside, oldest first. */
  sent: { channel: string; payload: unknown }[];
  answers: PreviewAnswers;
  /** There once the app's navigation is ready. */
  navigation?: PreviewNavigation;
  receive<Kind extends keyof PreviewIncoming>(kind: Kind, payload: PreviewIncoming[Kind]): void;
}

declare global {
  var kivoPreview: PreviewBridge;
  /** Set before the page loads, for answers the app needs while it starts. */
  var kivoPreviewAnswers: PreviewAnswers | undefined;
}

type Listeners = { [Kind in keyof PreviewIncoming]: Set<(payload: PreviewIncoming[Kind]) => void> };

const listeners: Listeners = {
  push: new Set(),
  notificationPress: new Set(),
  link: new Set(),
  shake: new Set(),
  back: new Set(),
};

/** Where the browser counterparts meet the outside world: `window.kivoPreview`. Phones never load it. */
export const previewBridge: PreviewBridge = {
  sent: [],
  answers: globalThis.kivoPreviewAnswers ?? {},
  receive(kind, payload) {
    for (const listener of [...listeners[kind]]) listener(payload);
  },
};
globalThis.kivoPreview = previewBridge;

export function recordSent(channel: string, payload?: unknown) {
  previewBridge.sent.push({ channel, payload });
}

export function onReceived<Kind extends keyof PreviewIncoming>(
  kind: Kind,
  listener: (payload: PreviewIncoming[Kind]) => void,
) {
  listeners[kind].add(listener);
  return () => {
    listeners[kind].delete(listener);
  };
}
