import { onReceived } from './previewBridge';
import type * as Phone from './shake';

export const onShake: typeof Phone.onShake = (listener) => onReceived('shake', listener);
