import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useTranslation } from 'react-i18next';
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

export function TabStack({ stack }: { stack: TabStackName }) {
  // Titles follow the language.
  useTranslation();

  return (
    <Stack.Navigator
      initialRouteName={FIRST_ROUTES[stack]}
      screenOptions={{ animation: isSmallStack(stack) ? 'ios_from_right' : 'default' }}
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
