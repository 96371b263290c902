import type * as Phone from './hardwareBack';
import { onReceived, recordSent } from './previewBridge';

let handlers: { handle: () => boolean }[] = [];

const press = () => handlers.some(({ handle }) => handle());

onReceived('back', press);
document.addEventListener('keydown', ({ key }) => key === 'Escape' && press());

/** The Escape key is the back button. */
export const onHardwareBack: typeof Phone.onHardwareBack = (handle) => {
  const entry = { handle };
  handlers = [entry, ...handlers];
  return () => {
    handlers = handlers.filter((other) => other !== entry);
  };
};

export const exitApp: typeof Phone.exitApp = () => recordSent('exitApp');
