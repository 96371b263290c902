import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRef,
  type NavigationState,
  type Router,
} from '@react-navigation/native';
import type { RouteParams } from '@/types/navigation';

/**
 * Makes `navigate` return to a route that is already on the stack, where it would add a second one. `push` always
 * adds one, where a page's id would make it move the page that lies further down.
 */
export const returningRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(
      state,
      action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
      action.type === 'PUSH' ? { ...options, routeGetIdList: {} } : options,
    ),
});

function namesIn({ payload = {} }: NavigationAction): unknown[] {
  if ('name' in payload) return [payload.name];
  return 'routes' in payload && Array.isArray(payload.routes) ? payload.routes.map(({ name }) => name) : [];
}

/** The routes whose navigators are asked, in order: the tabs, the tab in front, then the others from Shop on. */
function candidates(state: NavigationState | undefined) {
  const root = state?.routes.find(({ name }) => name === 'Root');
  if (!root?.state) return [];
  const { routes, index = 0 } = root.state;
  return [root, ...routes.slice(index, index + 1), ...routes];
}

/**
 * Gives an action that no enclosing navigator took to a mounted one that holds its route, if there is one. An arrow that
 * has nowhere to go back to leads to the shop's home.
 */
export function lookUpRoute(container: NavigationContainerRef<RouteParams>, action: NavigationAction) {
  if (action.type === 'GO_BACK') return container.navigate('Shop', { screen: 'ShopScreen' });
  const names = namesIn(action);
  if (action.target || names.length === 0) return;

  const holder = candidates(container.getRootState()).find(({ state }) =>
    names.every((name) => state?.routeNames?.some((held) => held === name)),
  );
  if (!holder?.state) return;

  // Another tab's screen is not the caller's to replace.
  const type = action.type === 'REPLACE' ? 'NAVIGATE' : action.type;
  container.dispatch({ type, payload: action.payload, target: holder.state.key });
  // Only `navigate` brings its navigator to the front by itself.
  if (type !== 'NAVIGATE') container.dispatch(CommonActions.navigate(holder.name));
}
