import type { PreviewNavigation } from './previewBridge';

/** Nothing outside the app may steer it on a phone. */
export const exposeNavigation: (navigation: PreviewNavigation) => void = () => undefined;
