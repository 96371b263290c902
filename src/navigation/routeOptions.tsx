import { HeaderBar } from './header/HeaderBar';
import type { StackName } from './routeEntry';
import type { StackRoute } from './routeTable';
import { isSmallStack } from './stacks';

const HEADER_HEIGHT = 56;
const SMALL_STACK_HEADER_HEIGHT = 60;

/** A route's navigator options, worked out anew whenever its parameters change. */
export const routeOptions =
  (stack: StackName, { header, gestureEnabled }: StackRoute) =>
  ({ route }: { route: { params?: object } }) => {
    const gesture = gestureEnabled === undefined ? {} : { gestureEnabled };
    const spec = header?.(route.params ?? {});
    if (!spec) return { ...gesture, headerShown: false };

    const small = isSmallStack(stack);
    const kind = small && spec.kind === 'leftTitle' ? 'stackTitle' : spec.kind;
    const height = small ? SMALL_STACK_HEADER_HEIGHT : HEADER_HEIGHT;
    return { ...gesture, header: () => <HeaderBar spec={{ ...spec, kind }} height={height} /> };
  };
