import type * as Phone from './hardwareBack';
import { onReceived, recordSent } from './previewBridge';

let handlers: { handle: () => boolean }[] = [];

const press = () => handlers.some(({ handle }) => handle());

// As on a phone, an open `Modal` takes the press for itself. It lies outside the app's root and hears Escape's release.
const isModalOpen = () => document.querySelector('body > :not(#root) [aria-modal="true"]') !== null;

onReceived('back', () =>
  isModalOpen() ? document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' })) : press(),
);
document.addEventListener('keydown', ({ key }) => key === 'Escape' && !isModalOpen() && press());

/** The Escape key is the back button. */
export const onHardwareBack: typeof Phone.onHardwareBack = (handle) => {
  const entry = { handle };
  handlers = [entry, ...handlers];
  return () => {
    handlers = handlers.filter((other) => other !== entry);
  };
};

export const exitApp: typeof Phone.exitApp = () => recordSent('exitApp');
