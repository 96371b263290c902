import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useHardwareBack } from './useHardwareBack';

const stay = () => undefined;

/**
 * Keeps the user on the page while something is on its way that cannot be taken back. The page's header has to take
 * `onBackPress` from the route's parameters.
 */
export function useHeldBack(isHeld: boolean) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useHardwareBack(() => isHeld);
  useEffect(() => {
    navigation.setOptions({ gestureEnabled: !isHeld });
    navigation.setParams({ onBackPress: isHeld ? stay : undefined });
  }, [navigation, isHeld]);
}
