import type { RootNavigation } from '@/types/navigation';
import type { LoginParams } from '@/types/routes/auth';
import { resetToShopHome } from '@/utils/shopHome';
import { goBackIfPossible, moveOnSoon } from '../common/flowEnds';

export function returnToOpener(navigation: RootNavigation, { sendGoBack, name, screen, data }: LoginParams) {
  if (sendGoBack && name && screen)
    navigation.reset({ index: 1, routes: [{ name }, { name: screen, params: data }] });
  else moveOnSoon(navigation, goBackIfPossible);
}

export function routeAfterPassword(navigation: RootNavigation, params: LoginParams) {
  const { sendGoBack, is_deep_link, name, screen_name } = params;
  if (sendGoBack) returnToOpener(navigation, params);
  else if (is_deep_link && name && screen_name)
    navigation.reset({ routes: [{ name, params: { screen: screen_name } }] });
  else moveOnSoon(navigation, resetToShopHome);
}
