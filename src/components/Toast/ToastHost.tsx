import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';
import { CustomSpacing } from '@/theme';
import { takeOverToasts } from '@/utils/toast';
import { NO_UNDO, toastConfig } from './toastConfig';
import { useIsNewestHost } from './useIsNewestHost';

interface ToastHostProps {
  topOffset?: number;
  visibilityTime?: number;
}

/** Draws the toasts while it is the newest host. Goes last in a layer that covers the app, such as a modal. */
export function ToastHost({ topOffset, visibilityTime }: ToastHostProps) {
  const isNewest = useIsNewestHost();

  useEffect(() => {
    if (isNewest) takeOverToasts(visibilityTime);
  }, [isNewest, visibilityTime]);

  // The library favours whichever of its instances rendered last, so only one ever exists.
  if (!isNewest) return null;
  return (
    <View style={styles.layer}>
      <Toast config={toastConfig} topOffset={topOffset} swipeable={false} onPress={NO_UNDO} />
    </View>
  );
}

/** The app-wide host. */
export function ToastKivo(props: ToastHostProps) {
  const { top } = useSafeAreaInsets();
  return <ToastHost topOffset={top + CustomSpacing(44)} {...props} />;
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 9999, pointerEvents: 'box-none' },
});
