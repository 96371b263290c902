import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';
import { CustomSpacing } from '@/theme';
import { takeOverToasts } from '@/utils/toast';
import { NO_UNDO, toastConfig } from './toastConfig';
import { useIsNewestHost } from './useIsNewestHost';

interface ToastHostProps {
  /** Where its layer begins. */
  top?: number;
  topOffset?: number;
  visibilityTime?: number;
}

/** Draws the toasts while it is the newest host. Goes last in a layer that covers the app, such as a modal. */
export function ToastHost({ top = 0, topOffset, visibilityTime }: ToastHostProps) {
  const isNewest = useIsNewestHost();

  useEffect(() => {
    if (isNewest) takeOverToasts(visibilityTime);
  }, [isNewest, visibilityTime]);

  // The library favours whichever of its instances rendered last, so only one ever exists.
  if (!isNewest) return null;
  return (
    <View style={[styles.layer, { top }]}>
      <Toast config={toastConfig} topOffset={topOffset} swipeable={false} onPress={NO_UNDO} />
    </View>
  );
}

/** The app-wide host. Its toasts keep clear of the phone's own bar. */
export function ToastKivo(props: ToastHostProps) {
  const { top } = useSafeAreaInsets();
  return <ToastHost top={top} topOffset={CustomSpacing(44)} {...props} />;
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 9999, pointerEvents: 'box-none' },
});
