import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRef,
  type NavigationState,
  type Router,
} from '@react-navigation/native';
import { comparer } from 'mobx';
import type { RouteParams } from '@/types/navigation';

/** An id is a number in some records and a text in others. */
const isSame = (shown: unknown, asked: unknown) =>
  typeof asked === 'object' ? comparer.structural(shown, asked) : String(shown) === String(asked);

/** Leaves out the parameters that are not asked for, and handlers, which are made anew for each press. */
const isShownWith = (shown: object = {}, asked: object = {}) =>
  Object.entries(asked).every(
    ([key, value]) =>
      value === undefined || typeof value === 'function' || isSame(Reflect.get(shown, key), value),
  );

interface Opening {
  name?: string;
  params?: object;
  pop?: boolean;
}

/**
 * Makes `navigate` open a page above the one in front, so that Back leads to where the user was. It returns to a page
 * further down only with `pop`, or if the page has an id. Asked for the page in front, it changes nothing.
 */
export const openingRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const { name = '', params, pop }: Opening = action.payload ?? {};
    const isNavigation = action.type === 'NAVIGATE';
    if (isNavigation && (pop || options.routeGetIdList[name])) {
      const returning = { ...action, payload: { ...action.payload, pop: true } };
      return original.getStateForAction(state, returning, options);
    }

    const front = state.routes[state.index];
    if (isNavigation && front?.name === name && isShownWith(front.params, params)) return state;
    if (!isNavigation && action.type !== 'PUSH') return original.getStateForAction(state, action, options);
    // Given ids, the router would move the page up from further down in place of opening another.
    return original.getStateForAction(state, { ...action, type: 'PUSH' }, { ...options, routeGetIdList: {} });
  },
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
 * For an action that none of the navigators around its screen could take: another mounted one that has the route takes it.
 * If there is nothing to go back to, Back leads to the shop's home.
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
