import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStableCallback } from './useStableCallback';

/** Runs when the screen leaves its stack, by whatever way. */
export function useRemoval(action: () => void) {
  const navigation = useNavigation();
  const onRemove = useStableCallback(action);
  useEffect(() => navigation.addListener('beforeRemove', onRemove), [navigation, onRemove]);
}
