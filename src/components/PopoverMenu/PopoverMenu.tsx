import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IconComponent } from '@/assets';
import { t } from '@/i18n';
import { Modal } from '@/platform/Modal';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { unlessDoubleTap } from '@/utils/doubleTap';
import { IconButton } from '../icons/IconButton';
import { Text } from '../Text/Text';

interface PopoverMenuProps {
  /** The point it hangs under, from the screen's right edge and from the top of the safe area. */
  anchor: { right: number; top: number };
  /** A tap outside, or the back button. */
  onRequestClose: () => void;
}

const WIDTH = CustomSpacing(250);
const EDGE_GAP = 10;

/** A header's menu. It is open for as long as it is mounted. */
export function PopoverMenu({ anchor, onRequestClose, children }: PropsWithChildren<PopoverMenuProps>) {
  const { top } = useSafeAreaInsets();
  const place = {
    right: Math.max(EDGE_GAP, anchor.right - WIDTH / 2),
    top: top + anchor.top,
  };

  return (
    <Modal transparent onRequestClose={() => onRequestClose()}>
      <Pressable
        role="button"
        accessibilityLabel={t('Close')}
        style={StyleSheet.absoluteFill}
        onPress={unlessDoubleTap(onRequestClose)}
      />
      <View role="menu" style={[styles.menu, place]}>
        {children}
      </View>
    </Modal>
  );
}

interface SectionItemProps {
  icon: IconComponent;
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

export const SectionItem = ({ icon, label, ...press }: SectionItemProps) => (
  <IconButton role="menuitem" iconSource={icon} spacerSize={CustomSpacing(16)} hitSlop={12} {...press}>
    <Text style={styles.label}>{label}</Text>
  </IconButton>
);

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    width: WIDTH,
    gap: CustomSpacing(26),
    paddingHorizontal: CustomSpacing(20),
    paddingVertical: CustomSpacing(16),
    borderRadius: 4,
    backgroundColor: Colors.WHITE,
    boxShadow: `0 1px 4.44px ${Colors.BLACK}38`,
  },
  label: { flex: 1, fontSize: FONT_SIZE.medium, color: Colors.BLACK_NEUTRAL_900 },
});
