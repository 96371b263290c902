import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { DatePickerModal } from '@/platform/DatePickerModal';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { customFormatDate, getCurrentDate } from '@/utils/dateUtils';
import { PickerField } from '../PickerField/PickerField';
import { Text } from '../Text/Text';

interface DatePickerProps {
  value?: Date | string | null;
  onChange: (date: Date) => void;
  label?: string;
  /** By default the label. */
  placeholder?: string;
  isMandatory?: boolean;
  disabled?: boolean;
  description?: string;
  mode?: 'date' | 'time';
  /** Of the picker's dialog. */
  title?: string;
  showIcon?: boolean;
}

const timeOf = (value: DatePickerProps['value']) =>
  value && dayjs(value).isValid() ? dayjs(value).valueOf() : null;

/** A field for a day that is not in the future. */
export function DatePicker({
  value,
  onChange,
  label,
  placeholder,
  isMandatory,
  disabled,
  description,
  mode,
  title,
  showIcon = true,
}: DatePickerProps) {
  const given = timeOf(value);
  const [selected, setSelected] = useState(given);
  const [isOpen, setOpen] = useState(false);
  useEffect(() => setSelected(given), [given]);
  const text = selected === null ? '' : customFormatDate(selected, 'DD MMMM YYYY');
  const today = getCurrentDate().toDate();

  function open() {
    Keyboard.dismiss();
    setOpen(true);
  }

  function confirm(date: Date) {
    setOpen(false);
    setSelected(date.getTime());
    onChange(date);
  }

  return (
    <View>
      <PickerField
        label={label}
        isRequired={isMandatory}
        value={text}
        placeholder={placeholder || label}
        icon={showIcon ? svgIcons.SORT_DOWN : undefined}
        editable={!disabled}
        disabled={disabled}
        onPress={open}
      />
      {description ? <Text style={styles.description}>{description}</Text> : null}
      <DatePickerModal
        open={isOpen}
        date={selected === null ? today : new Date(selected)}
        maximumDate={today}
        mode={mode}
        title={title}
        confirmLabel={t('Confirm')}
        cancelLabel={t('Cancel')}
        onConfirm={confirm}
        onCancel={() => setOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  description: { marginTop: CustomSpacing(2), fontSize: FONT_SIZE.small, color: Colors.NEUTRAL_400 },
});
