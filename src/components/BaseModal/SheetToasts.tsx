import type { PropsWithChildren } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomSpacing } from '@/theme';
import { ToastHost } from '../Toast/ToastHost';

/** `below` is the unscaled distance from the top of the layer that holds the host. */
export const SheetToasts = ({ below }: { below: number }) => (
  <ToastHost topOffset={below + CustomSpacing(8)} visibilityTime={2000} />
);

/** Shows toasts at the top of the screen, over the backdrop and over the tallest sheet. */
export function WithTopToasts({ children }: PropsWithChildren) {
  const { top } = useSafeAreaInsets();
  return (
    <>
      {children}
      <SheetToasts below={top + CustomSpacing(16)} />
    </>
  );
}
