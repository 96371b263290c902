import type { ReactNode } from 'react';
import { Button, StyleSheet, Text, View } from 'react-native';
import { Modal } from './Modal';

export interface DatePickerModalProps {
  open: boolean;
  /** The date shown when it opens. */
  date: Date;
  maximumDate?: Date;
  mode?: 'date' | 'time';
  title?: string;
  confirmLabel: string;
  cancelLabel: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}

interface DateDialogProps
  extends Pick<DatePickerModalProps, 'title' | 'confirmLabel' | 'cancelLabel' | 'onCancel'> {
  children: ReactNode;
  /** Absent while the date cannot be taken. */
  onConfirm?: () => void;
}

/** The frame around a picker that is not a dialog by itself. It looks like the system's, not like the app. */
export const DateDialog = ({
  title,
  confirmLabel,
  cancelLabel,
  children,
  onConfirm,
  onCancel,
}: DateDialogProps) => (
  <Modal transparent animationType="fade" onRequestClose={onCancel}>
    <View style={styles.backdrop}>
      <View style={styles.card}>
        {title ? <Text style={styles.title}>{title}</Text> : null}
        {children}
        <View style={styles.buttons}>
          <Button title={cancelLabel} onPress={onCancel} />
          <Button title={confirmLabel} onPress={onConfirm} disabled={!onConfirm} />
        </View>
      </View>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: '#0006' },
  card: { margin: 8, marginBottom: 34, padding: 16, gap: 12, borderRadius: 14, backgroundColor: '#fff' },
  title: { textAlign: 'center', color: '#666' },
  buttons: { flexDirection: 'row', justifyContent: 'space-around' },
});
