import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components';
import { SheetHeader } from '@/components/BaseModal/SheetHeader';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';

interface DialogProps extends PropsWithChildren {
  title: string;
  onRequestClose: () => void;
}

/** A white card over the dimmed app, on show while it is mounted. */
export const Dialog = ({ title, onRequestClose, children }: DialogProps) => (
  <Overlay onRequestClose={onRequestClose}>
    <View style={styles.card}>
      <SheetHeader
        compact={false}
        title={title.toUpperCase()}
        titleStyle={styles.title}
        titleBackgroundStyle={styles.header}
        onClose={onRequestClose}
      />
      {children}
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  card: {
    width: '92%',
    gap: CustomSpacing(16),
    padding: CustomSpacing(16),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.WHITE,
  },
  header: { padding: 0 },
  title: { fontSize: FONT_SIZE.regular },
});
