import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { DateDialog, type DatePickerModalProps } from './DateDialog';

export function DatePickerModal(props: DatePickerModalProps) {
  if (!props.open) return null;
  return Platform.OS === 'android' ? <AndroidPicker {...props} /> : <WheelPicker {...props} />;
}

// Opened once: the library's component would reset the wheels whenever the form re-renders.
function AndroidPicker({ date, maximumDate, mode = 'date', onConfirm, onCancel }: DatePickerModalProps) {
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      value: date,
      mode,
      maximumDate,
      display: 'spinner',
      onValueChange: (_, chosen) => onConfirm(chosen),
      onDismiss: onCancel,
    }),
  );

  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, [mode]);

  return null;
}

function WheelPicker({ date, maximumDate, mode = 'date', onConfirm, ...dialog }: DatePickerModalProps) {
  const [value, setValue] = useState(date);

  return (
    <DateDialog {...dialog} onConfirm={() => onConfirm(value)}>
      <DateTimePicker
        value={value}
        mode={mode}
        maximumDate={maximumDate}
        display="spinner"
        themeVariant="light"
        onValueChange={(_, chosen) => setValue(chosen)}
      />
    </DateDialog>
  );
}
