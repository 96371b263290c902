import { CommonActions, type NavigationContainerRef, StackActions } from '@react-navigation/native';
import type { PreviewNavigation } from '@/platform/previewBridge';
import type { RouteParams } from '@/types/navigation';
import type { SessionRecord } from '@/types/session';
import type { StackName } from './routeEntry';
import { routesOf } from './routeTable';
import { tabsFor } from './tabs/tabs';

export const holds = (stack: StackName, name: string) => routesOf(stack).some((route) => route.name === name);

/** Lets the preview's tests open a screen without walking there. */
export const remoteControl = (
  container: NavigationContainerRef<RouteParams>,
  session: SessionRecord,
): PreviewNavigation => ({
  currentRoute: () => container.getCurrentRoute(),

  closeScreens() {
    const root = container.getRootState();
    const tabs = root?.routes[0]?.state;
    for (const target of [root?.key, tabs?.routes[tabs.index ?? 0]?.state?.key])
      if (target) container.dispatch({ ...StackActions.popToTop(), target });
  },

  open(name, params, tab) {
    const tabs = tabsFor(session);
    const isOuter = name === 'Root' || holds('root', name) || tabs.some((other) => other.name === name);
    if (isOuter && !tab) return container.dispatch(CommonActions.navigate(name, params));

    const holder = tabs.find((other) => (!tab || other.name === tab) && holds(other.stack, name));
    if (!holder) throw new Error(`No screen is registered for ${name} in ${tab ?? 'any tab'}`);
    container.dispatch(CommonActions.navigate(holder.name, { screen: name, params, initial: false }));
  },
});
