import { Pressable, StyleSheet } from 'react-native';
import type { IconComponent } from '@/assets';
import { Icon, Text } from '@/components';
import { Colors, CustomSpacing } from '@/theme';

interface MenuSectionProps {
  label: string;
  onPress: () => void;
  /** Of a row that signs the user out. */
  icon?: IconComponent;
}

export const MenuSection = ({ label, icon, onPress }: MenuSectionProps) => (
  <Pressable role="button" style={styles.row} onPress={onPress}>
    {icon && <Icon xml={icon} />}
    <Text style={icon && styles.red}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(8),
    padding: CustomSpacing(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.NEUTRAL_200,
  },
  red: { color: Colors.BUTTON_RED },
});
