import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { RouteParams } from '@/types/navigation';
import { lookUpRoute, openingRouter } from './routeLookup';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const Blank = () => null;

const stackOf =
  (...names: string[]) =>
  () => (
    <Stack.Navigator UNSTABLE_router={openingRouter}>
      {names.map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          component={name === 'Root' ? Tabs : Blank}
          getId={['Root', 'Bag'].includes(name) ? () => name : undefined}
        />
      ))}
    </Stack.Navigator>
  );

const Shop = stackOf('Home', 'Bag', 'Brand');
const Review = stackOf('Reviews', 'Brand', 'Experts');
const Newsfeed = stackOf('Feed');
const Root = stackOf('Root', 'Code');

function Tabs() {
  return (
    <Tab.Navigator tabBar={Blank}>
      <Tab.Screen name="Shop" component={Shop} />
      <Tab.Screen name="Review" component={Review} />
      <Tab.Screen name="Newsfeed" component={Newsfeed} />
    </Tab.Navigator>
  );
}

/** The routes of the stack in front after those steps; a name is a plain `navigate`. */
function after(steps: (string | NavigationAction)[]) {
  const container = createNavigationContainerRef<RouteParams>();
  render(
    <NavigationContainer ref={container} onUnhandledAction={(action) => lookUpRoute(container, action)}>
      <Root />
    </NavigationContainer>,
  );
  for (const step of steps)
    act(() => container.dispatch(typeof step === 'string' ? CommonActions.navigate(step) : step));

  const root = container.getRootState()?.routes.at(-1);
  const tab = root?.state?.routes[root.state.index ?? 0];
  return tab?.state?.routes.map(({ name }) => name).join(' > ') ?? root?.name;
}

const brand = (id: string) => CommonActions.navigate('Brand', { id });
const resetTo = (name: string) => CommonActions.reset({ index: 0, routes: [{ name }] });

test.each<[string, (string | NavigationAction)[], string]>([
  ['a page that there is one of is returned to', ['Bag', 'Brand', 'Bag'], 'Home > Bag'],
  [
    'any other covers what the user has just seen',
    [brand('a'), brand('b'), brand('a')],
    'Home > Brand > Brand > Brand',
  ],
  [
    'but not itself',
    [brand('7'), CommonActions.navigate('Brand', { id: 7, title: undefined }), 'Brand'],
    'Home > Brand',
  ],
  [
    'unless it is to return',
    [brand('a'), 'Bag', CommonActions.navigate('Brand', {}, { pop: true })],
    'Home > Brand',
  ],
  ['a tab that was never shown holds nothing', ['Experts'], 'Home'],
  ['one that was comes to the front', ['Review', 'Shop', 'Experts'], 'Reviews > Experts'],
  ['Shop goes before other tabs', ['Review', 'Newsfeed', 'Brand'], 'Home > Brand'],
  ['the tab under a root screen goes before Shop', ['Review', 'Code', 'Brand'], 'Reviews > Brand'],
  ['a push is seen in its tab', ['Bag', 'Newsfeed', StackActions.push('Bag')], 'Home > Bag > Bag'],
  ['a replace spares the other tab', ['Newsfeed', StackActions.replace('Bag')], 'Home > Bag'],
  ['a reset reaches the tabs from a stack', ['Bag', 'Review', resetTo('Shop')], 'Home'],
  ['and from a root screen', ['Bag', 'Code', resetTo('Review')], 'Reviews'],
])('%s', (_, steps, expected) => expect(after(steps)).toBe(expected));
