import { HeaderBar } from './header/HeaderBar';
import type { StackName } from './routeEntry';
import type { StackRoute } from './routeTable';
import { isSmallStack } from './stacks';

const HEADER_HEIGHT = 56;
const SMALL_STACK_HEADER_HEIGHT = 60;

function optionsOf(stack: StackName, { header, gestureEnabled }: StackRoute, params: object) {
  const gesture = gestureEnabled === undefined ? {} : { gestureEnabled };
  const spec = header?.(params);
  if (!spec) return { ...gesture, headerShown: false };

  const small = isSmallStack(stack);
  const kind = small && spec.kind === 'leftTitle' ? 'stackTitle' : spec.kind;
  const height = small ? SMALL_STACK_HEADER_HEIGHT : HEADER_HEIGHT;
  const bar = <HeaderBar spec={{ ...spec, kind }} height={height} />;
  return { ...gesture, header: () => bar };
}

/**
 * A route's navigator options, worked out anew whenever its parameters change. In between they are kept,
 * or each navigation would redraw the header of every covered screen.
 */
export function routeOptions(stack: StackName, entry: StackRoute) {
  const known = new WeakMap<object, ReturnType<typeof optionsOf>>();
  return ({ route }: { route: { params?: object } }) => {
    const options = known.get(route) ?? optionsOf(stack, entry, route.params ?? {});
    known.set(route, options);
    return options;
  };
}
