import { overlaysServed } from '../../data/shopfront/overlayBanners';
import type { Routes } from '../../kit/call';

export const routes: Routes = {
  'POST /overlay-banners': (call) => {
    overlaysServed.value = Boolean(call.body<{ served: boolean }>().served);
  },
};
