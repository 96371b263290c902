import { previewBridge } from './previewBridge';
import type * as Phone from './previewNavigation';

export const exposeNavigation: typeof Phone.exposeNavigation = (navigation) => {
  previewBridge.navigation = navigation;
};
