import {
  createStackNavigator,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import { reaction } from 'mobx';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStores } from '@/stores/useStores';
import { Layout } from '@/theme';
import { openingRouter } from './routeLookup';
import { routeOptions } from './routeOptions';
import { routesOf } from './routeTable';
import { evaluateAhead } from './startUp/evaluateAhead';
import { loadForSignInState, loadOnStartUp } from './startUp/startUpLoads';
import { TabNavigator } from './tabs/TabNavigator';

// Not a native stack: iOS would present its modals above the app's toasts and sheets.
const Stack = createStackNavigator();

const CARD: StackNavigationOptions = {
  ...TransitionPresets.SlideFromRightIOS,
  headerMode: 'screen',
  cardStyle: Layout.flex,
};

const MODAL: StackNavigationOptions = {
  ...TransitionPresets.ModalSlideFromBottomIOS,
  presentation: 'modal',
  detachPreviousScreen: true,
};

const screens = (modal: boolean) =>
  routesOf('root')
    .filter((route) => Boolean(route.modal) === modal)
    .map((route) => (
      <Stack.Screen
        key={route.name}
        name={route.name}
        getComponent={route.screen}
        options={routeOptions('root', route)}
      />
    ));

/** Mount it once the session is restored: its first route and its loads depend on that. */
export function RootNavigator() {
  const stores = useStores();
  const [isFirstLaunch] = useState(() => !stores.authStore.passWalkthrough);
  // Titles follow the language.
  useTranslation();

  useEffect(() => {
    loadOnStartUp(stores);
    return reaction(
      () => stores.authStore.authenticated,
      () => loadForSignInState(stores),
      { fireImmediately: true },
    );
  }, [stores]);

  useEffect(() => evaluateAhead(stores.shopStore), [stores]);

  return (
    <Stack.Navigator
      initialRouteName={isFirstLaunch ? 'WalkthroughScreen' : 'Root'}
      screenOptions={CARD}
      UNSTABLE_router={openingRouter}
    >
      <Stack.Screen
        name="Root"
        component={TabNavigator}
        getId={() => 'Root'}
        options={{ headerShown: false }}
      />
      {screens(false)}
      <Stack.Group screenOptions={MODAL}>{screens(true)}</Stack.Group>
    </Stack.Navigator>
  );
}
