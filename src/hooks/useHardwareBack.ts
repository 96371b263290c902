import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { onHardwareBack } from '@/platform/hardwareBack';
import { useStableCallback } from './useStableCallback';

/** Asks `handler` about the back button while the screen is in front. It keeps the press by answering true. */
export function useHardwareBack(handler: () => boolean) {
  const handle = useStableCallback(handler);
  useFocusEffect(useCallback(() => onHardwareBack(handle), [handle]));
}
