import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Layout } from '@/theme';
import { openingRouter } from '../routeLookup';
import { routeOptions } from '../routeOptions';
import { routesOf } from '../routeTable';
import { FIRST_ROUTES, isSmallStack, type TabStackName } from '../stacks';

const Stack = createNativeStackNavigator();

const CARD: NativeStackNavigationOptions = {
  headerShown: false,
  presentation: 'formSheet',
  sheetCornerRadius: 24,
  sheetAllowedDetents: [0.92],
};

/** A phone lays out a page and its header in one view, so a layer that fills the page would also cover the header. */
const belowHeader = ({ children }: { children: ReactElement }) => <View style={Layout.flex}>{children}</View>;

export function TabStack({ stack }: { stack: TabStackName }) {
  // Titles follow the language.
  useTranslation();

  return (
    <Stack.Navigator
      initialRouteName={FIRST_ROUTES[stack]}
      screenOptions={{ animation: isSmallStack(stack) ? 'ios_from_right' : 'default' }}
      screenLayout={belowHeader}
      UNSTABLE_router={openingRouter}
    >
      {routesOf(stack).map((route) => (
        <Stack.Screen
          key={route.name}
          name={route.name}
          getComponent={route.screen}
          getId={route.once ? () => route.name : undefined}
          options={route.card ? CARD : routeOptions(stack, route)}
        />
      ))}
    </Stack.Navigator>
  );
}
