import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OpenSheet } from '@/components';
import { Colors, CustomSpacing } from '@/theme';

interface TallSheetProps {
  title?: string;
  height?: string;
  isLoading?: boolean;
  /** Laid out in a row, under the scrolling content. */
  footer: ReactNode;
  children: ReactNode;
  onClose: () => void;
}

/** The frame of the voucher sheets. Open for as long as it is mounted. */
export function TallSheet({ title = '', height = '90%', footer, ...sheet }: TallSheetProps) {
  const { top, bottom } = useSafeAreaInsets();

  return (
    <OpenSheet
      {...sheet}
      scrollable
      disablePandown
      snapList={[height]}
      topInset={top}
      toastPosition="bottom"
      headerParams={{ title }}
      footerButton={() => (
        <View style={[styles.footer, { paddingBottom: bottom + CustomSpacing(16) }]}>{footer}</View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(12),
    padding: CustomSpacing(16),
    backgroundColor: Colors.NEUTRAL_100,
  },
});
