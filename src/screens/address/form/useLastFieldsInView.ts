import { useCallback, useEffect, useRef, useState } from 'react';
import { Platform, type ScrollView } from 'react-native';
import { useKeyboardVisible } from '@/hooks/useKeyboardVisible';

/**
 * On Android, scrolls to the end while one of the last fields is typed in. Only if they end the form: a block
 * under them would push the field out at the top. The scroller shrinks after the keyboard has come, so it
 * calls `reveal` on layout too.
 */
export function useLastFieldsInView({ endsForm }: { endsForm: boolean }) {
  const scroller = useRef<ScrollView>(null);
  const [isFocused, setFocused] = useState(false);
  const isKeyboardUp = useKeyboardVisible();
  const isDue = Platform.OS === 'android' && endsForm && isFocused && isKeyboardUp;

  const reveal = useCallback(() => {
    if (isDue) scroller.current?.scrollToEnd({ animated: true });
  }, [isDue]);
  useEffect(reveal, [reveal]);

  return { scroller, setFocused, reveal };
}
