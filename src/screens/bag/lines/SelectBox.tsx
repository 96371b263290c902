import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, LoadingOverlay, Text } from '@/components';
import { CustomSpacing } from '@/theme';

interface SelectBoxProps {
  label: string;
  showLabel?: boolean;
  checked: boolean;
  isLoading: boolean;
  dimmed: boolean;
  disabled: boolean;
  onPress: () => void;
}

export const SelectBox = ({
  label,
  showLabel,
  checked,
  isLoading,
  dimmed,
  disabled,
  onPress,
}: SelectBoxProps) => (
  <Pressable
    role="checkbox"
    aria-label={label}
    aria-checked={checked}
    disabled={disabled}
    hitSlop={12}
    style={styles.row}
    onPress={() => onPress()}
  >
    <View style={[styles.box, dimmed && styles.dimmed]}>
      {isLoading ? (
        <LoadingOverlay show size={16} />
      ) : (
        <Icon xml={checked ? svgIcons.CHECKEDBOX_ICON : svgIcons.CHECKBOX_ICON} width={16} height={16} />
      )}
    </View>
    {showLabel ? <Text>{label}</Text> : null}
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(12) },
  box: { width: CustomSpacing(16), height: CustomSpacing(16) },
  dimmed: { opacity: 0.4 },
});
