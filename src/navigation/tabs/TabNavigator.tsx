import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { observer } from 'mobx-react-lite';
import { useStores } from '@/stores/useStores';
import type { TabParams } from '@/types/navigation';
import { CustomTabBar } from './CustomTabBar';
import { TAB_STACKS } from './tabStacks';
import { tabsFor } from './tabs';

const Tab = createBottomTabNavigator<TabParams>();

export const TabNavigator = observer(() => {
  const { authStore } = useStores();

  return (
    <Tab.Navigator
      backBehavior="history"
      screenOptions={{ headerShown: false }}
      tabBar={(props) => <CustomTabBar {...props} />}
    >
      {tabsFor(authStore).map(({ name, stack }) => (
        <Tab.Screen
          key={name}
          name={name}
          // A tab keeps no page of another stack, nor of another market.
          navigationKey={`${stack} ${authStore.country}`}
          component={TAB_STACKS[stack]}
          // The other stacks count on finding the shop's routes.
          options={{ lazy: name !== 'Shop' }}
        />
      ))}
    </Tab.Navigator>
  );
});
