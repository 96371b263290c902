import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { Colors, Layout } from '@/theme';
import { Icon } from '../icons/Icon';
import { HStack } from '../Stack/Stack';
import { Text } from '../Text/Text';
import { FieldLabel } from '../TextInput/FieldLabel';

interface SelectorPickerProps<Item> {
  data: readonly Item[];
  idKey?: string;
  nameKey?: string;
  /** The text on show. The caller sets it from the chosen item. */
  value?: string;
  onChange: (item: Item) => void;
  label?: string;
  isMandatory?: boolean;
  description?: string;
  disabled?: boolean;
}

/** A field whose choices open on a screen of their own. No screen shows it today. */
export function SelectorPicker<Item extends object>({
  data,
  idKey = '_id',
  nameKey = 'name',
  value,
  onChange,
  label,
  isMandatory,
  description,
  disabled,
}: SelectorPickerProps<Item>) {
  const navigation = useNavigation();
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={() => navigation.navigate('SelectionScreen', { data, idKey, nameKey, onSelect: onChange })}
    >
      <FieldLabel label={label} mandatory={isMandatory} />
      <HStack alignItems="center" style={styles.row}>
        <Text style={Layout.flex}>{value}</Text>
        <Icon xml={svgIcons.SORT_DOWN} width={24} height={24} />
      </HStack>
      {description ? <FieldLabel label={description} /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: Colors.NEUTRAL_300 },
});
