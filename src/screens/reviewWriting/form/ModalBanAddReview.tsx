import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { AlertModal, Icon, Text } from '@/components';
import { t } from '@/i18n';
import { hasAlert, REFUSAL_ALERTS } from '@/stores/review/writing/refusals';
import { Colors, CustomSpacing } from '@/theme';

interface ModalBanAddReviewProps {
  visible: boolean;
  /** The refusal's code. */
  type?: string;
  onPress: () => void;
}

export const ModalBanAddReview = ({ visible, type, onPress }: ModalBanAddReviewProps) => (
  <AlertModal
    hideCancel
    isVisible={visible}
    buttonOrientation="column"
    confirmButtonType="primary"
    primaryLabel="OK"
    onConfirm={onPress}
    onRequestClose={onPress}
  >
    <View style={styles.body}>
      <Icon xml={svgIcons.SHIELD_SPAM} width={77} height={85} />
      <Text style={styles.reason}>{hasAlert(type) && t(REFUSAL_ALERTS[type])}</Text>
    </View>
  </AlertModal>
);

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: CustomSpacing(16) },
  reason: { textAlign: 'center', lineHeight: CustomSpacing(22), color: Colors.BLACK },
});
