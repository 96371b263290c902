import type { Navigation } from '@/types/navigation';
import type { LoginParams } from '@/types/routes/auth';
import { resetToShopHome } from '@/utils/shopHome';
import { goBackIfPossible, ROUTING_DELAY_MS } from '../common/flowEnds';

/** After Facebook, signed in or cancelled. */
export function returnToOpener(navigation: Navigation, { sendGoBack, name, screen, data }: LoginParams) {
  if (sendGoBack && name && screen)
    navigation.reset({ index: 1, routes: [{ name }, { name: screen, params: data }] });
  else setTimeout(() => goBackIfPossible(navigation), ROUTING_DELAY_MS);
}

export function routeAfterPassword(navigation: Navigation, params: LoginParams) {
  const { sendGoBack, is_deep_link, name, screen_name } = params;
  if (sendGoBack) returnToOpener(navigation, params);
  else if (is_deep_link && name && screen_name)
    navigation.reset({ routes: [{ name, params: { screen: screen_name } }] });
  else setTimeout(() => resetToShopHome(navigation), ROUTING_DELAY_MS);
}
