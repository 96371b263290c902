import { NavigationContainerRefContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { RootNavigation } from '@/types/navigation';

/** Navigation that outlives the screen: signing in or out unmounts the stack that started it. */
export function useRootNavigation(): RootNavigation {
  const container = useContext(NavigationContainerRefContext);
  if (!container) throw new Error('There is no navigation container above this component');
  return container;
}
