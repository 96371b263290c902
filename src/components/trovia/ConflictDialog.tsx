import { StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { CustomSpacing } from '@/theme';
import { AlertModal } from '../AlertModal/AlertModal';

const WARNING =
  'Pembelian produk Beauty Trovia tidak dapat digabung dengan produk lainnya di Tavrine. Jika di dalam shopping bag terdapat produk lainnya akan terhapus otomatis, serta pastikan Anda telah membaca syarat dan ketentuan yang berlaku.';

/** Asks before a Trovia product empties the bag of everything else. */
export const ConflictDialog = ({ onConfirm, onClose }: { onConfirm: () => void; onClose: () => void }) => (
  <AlertModal
    isVisible
    showCrossIcon
    hideCancel
    title="ATTENTION"
    image={svgIcons.INFO_ICON_WITH_BG}
    message={WARNING}
    messageStyle={styles.message}
    buttonOrientation="column"
    confirmButtonType="primary"
    confirmButtonStyle={styles.button}
    primaryLabel="OK, MENGERTI"
    onConfirm={onConfirm}
    onRequestClose={onClose}
  />
);

const styles = StyleSheet.create({
  message: { lineHeight: CustomSpacing(20), textAlign: 'center' },
  button: { minHeight: CustomSpacing(40) },
});
