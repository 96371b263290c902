/*
 * Renders a component for a test as the first screen of a real native stack, wrapped in the
 * gesture, store, safe area, bottom sheet and navigation providers. The caller gets the testing
 * library's queries together with the store and the navigation reference, so it can change state,
 * follow navigation and read what is drawn.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Toast } from '@/components';
import { RootStore } from '@/stores/RootStore';
import { StoreProvider } from '@/stores/useStores';

/**
 * Created once, outside the wrapper, because a new navigator on each render would be a new
 * component type and remount the screen.
 */
const Stack = createNativeStackNavigator();
const Blank = () => null;

/**
 * SafeAreaProvider holds back its children until it knows the insets, and no native side measures
 * them in a test, so they are given up front.
 */
export const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 44, right: 0, bottom: 34, left: 0 },
};

interface Options {
  store?: RootStore;
  /** The routes the component may navigate to; each is an empty screen. */
  routes?: string[];
}

/** Renders a component as a screen, under the app's providers and its toast host. */
export function renderUi(ui: ReactElement, { store = new RootStore(), routes = [] }: Options = {}) {
  // Each render has its own reference, so one test's navigation state does not reach another's.
  const navigation = createNavigationContainerRef();

  // The component is drawn through a render callback as the screen UnderTest, with the extra
  // routes beside it. Navigating to a name missing from routes changes nothing, so currentRoute
  // stays where it was.
  const wrapper = ({ children }: PropsWithChildren) => (
    <GestureHandlerRootView>
      <StoreProvider store={store}>
        <SafeAreaProvider initialMetrics={METRICS}>
          <BottomSheetModalProvider>
            <NavigationContainer ref={navigation}>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name="UnderTest">{() => children}</Stack.Screen>
                {routes.map((name) => (
                  <Stack.Screen key={name} name={name} component={Blank} />
                ))}
              </Stack.Navigator>
            </NavigationContainer>
            <Toast />
          </BottomSheetModalProvider>
        </SafeAreaProvider>
      </StoreProvider>
    </GestureHandlerRootView>
  );

  // currentRoute is a function because the route has to be read after each navigation. The store
  // is returned since, by default, a new one is made on every call.
  return { ...render(ui, { wrapper }), store, navigation, currentRoute: () => navigation.getCurrentRoute() };
}
