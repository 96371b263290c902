import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useTranslation } from 'react-i18next';
import { textAt } from '@/utils/records';
import { returningRouter } from '../routeLookup';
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

// A stack cannot exist without its first route, so that one is registered even when it has no screen.
const Nothing = () => null;

export function TabStack({ stack }: { stack: TabStackName }) {
  // Titles follow the language.
  useTranslation();
  const first = FIRST_ROUTES[stack];

  return (
    <Stack.Navigator
      initialRouteName={first}
      screenOptions={{ animation: isSmallStack(stack) ? 'ios_from_right' : 'default' }}
      UNSTABLE_router={returningRouter}
    >
      {routesOf(stack)
        .filter((route) => route.screen || route.name === first)
        .map((route) => (
          <Stack.Screen
            key={route.name}
            name={route.name}
            getComponent={route.screen ?? (() => Nothing)}
            getId={({ params }) => (route.idParam ? textAt(params, route.idParam) : undefined)}
            options={route.card ? CARD : routeOptions(stack, route)}
          />
        ))}
    </Stack.Navigator>
  );
}
