import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Modal } from '@/platform/Modal';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import { IconButton } from '../../icons/IconButton';
import { Spacer } from '../../Spacer/Spacer';
import { Text } from '../../Text/Text';

export interface DialogProps {
  modalVisible: boolean;
  /** Only the close icon calls it. */
  onClose: () => void;
}

interface BottomDialogProps extends DialogProps, PropsWithChildren {
  title: string;
  /** Stands between the title and the close icon. */
  action?: ReactNode;
  /** Fills most of the screen, where it would take the height of its content. */
  tall?: boolean;
}

/** A system window, so that it also covers an open sheet. */
export const BottomDialog = ({ modalVisible, onClose, title, action, tall, children }: BottomDialogProps) => (
  <Modal transparent statusBarTranslucent animationType="slide" visible={modalVisible}>
    <View style={styles.layer}>
      <View style={[styles.box, tall && styles.tall]}>
        <View style={styles.header}>
          <Text
            role="heading"
            type="readmoreModal"
            numberOfLines={1}
            adjustsFontSizeToFit
            style={styles.title}
          >
            {title}
          </Text>
          {action}
          <IconButton
            accessibilityLabel={t('Close')}
            iconSource={svgIcons.CLOSE_ICON}
            width={16}
            height={16}
            hitSlop={16}
            onPress={onClose}
          />
        </View>
        {children}
        <Spacer bottomSafeAreaHeight />
      </View>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'flex-end', backgroundColor: Colors.BLACK_20 },
  box: {
    paddingHorizontal: PAGE_MARGIN,
    borderTopLeftRadius: CustomSpacing(16),
    borderTopRightRadius: CustomSpacing(16),
    backgroundColor: Colors.WHITE,
  },
  tall: { height: '90%' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(16),
    paddingVertical: CustomSpacing(16),
  },
  title: { flex: 1 },
});
