import type { Navigation } from '@/types/navigation';

export const resetToShopHome = (navigation: Navigation) =>
  navigation.reset({ routes: [{ name: 'Shop', params: { screen: 'ShopScreen' } }] });
