import { Pressable, StyleSheet, View } from 'react-native';
import { ConcealableView } from '@/platform/ConcealableView';
import { GlobalTextInput, type GlobalTextInputProps } from '../GlobalTextInput/GlobalTextInput';

interface PickerFieldProps
  extends Pick<GlobalTextInputProps, 'label' | 'value' | 'placeholder' | 'icon' | 'isRequired' | 'editable'> {
  disabled?: boolean;
  /** Opens the picker. */
  onPress: () => void;
}

/** Looks like a text field, but is one button that opens a picker. */
export const PickerField = ({ disabled, onPress, ...field }: PickerFieldProps) => (
  <View>
    <ConcealableView style={styles.untouchable}>
      <GlobalTextInput readOnly tabIndex={-1} {...field} />
    </ConcealableView>
    <Pressable
      role="button"
      accessibilityLabel={[field.label, field.value].filter(Boolean).join(', ')}
      disabled={disabled}
      style={StyleSheet.absoluteFill}
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
