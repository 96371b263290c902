import {
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
} from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';

/** A sheet is drawn at the app's root. This lets its content navigate as the screen that owns it. */
export function useOwnerContexts() {
  const container = useContext(NavigationContainerRefContext);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);

  return (content: ReactNode) => (
    <NavigationContainerRefContext value={container}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{content}</NavigationRouteContext>
      </NavigationContext>
    </NavigationContainerRefContext>
  );
}
