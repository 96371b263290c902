import type { PropsWithChildren } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomSpacing } from '@/theme';
import { ToastHost } from '../Toast/ToastHost';

/** Shows toasts a little more than `below` points under `top`, where their layer begins. */
export const SheetToasts = ({ top, below }: { top?: number; below: number }) => (
  <ToastHost top={top} topOffset={below + CustomSpacing(8)} visibilityTime={2000} />
);

/** Shows toasts at the top of the screen, over the backdrop and over the tallest sheet. */
export function WithTopToasts({ children }: PropsWithChildren) {
  const { top } = useSafeAreaInsets();
  return (
    <>
      {children}
      <SheetToasts top={top} below={CustomSpacing(16)} />
    </>
  );
}
