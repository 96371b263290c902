import { StyleSheet } from 'react-native';
import type { IconComponent } from '@/assets';
import { Colors } from '@/theme';
import { IconButton } from '../icons/IconButton';
import { Text } from '../Text/Text';

interface LineActionProps {
  icon: IconComponent;
  label: string;
  onPress: () => void;
}

/** A small red action after its icon. */
export const LineAction = ({ icon, label, onPress }: LineActionProps) => (
  <IconButton
    iconSource={icon}
    fill={Colors.BUTTON_RED}
    width={16}
    height={16}
    containerStyle={styles.button}
    onPress={onPress}
  >
    <Text type="textBaseSmallBold" style={styles.label}>
      {label}
    </Text>
  </IconButton>
);

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start' },
  label: { color: Colors.BUTTON_RED },
});
