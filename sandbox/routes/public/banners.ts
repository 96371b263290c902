import { reviewBanners } from '../../data/community/banners';
import { benefitBanners } from '../../data/programmeTexts';
import type { Routes } from '../../kit/call';
import { list } from '../../kit/list';

export const routes: Routes = {
  'GET /banners': (call) => list([...benefitBanners(call.market), ...reviewBanners(call.market)], call),
};
