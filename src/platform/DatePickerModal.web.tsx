import dayjs from 'dayjs';
import { useState } from 'react';
import { DateDialog, type DatePickerModalProps } from './DateDialog';

const DAY = 'YYYY-MM-DD';

export const DatePickerModal = (props: DatePickerModalProps) =>
  props.open ? <OpenPicker {...props} /> : null;

function OpenPicker({ date, maximumDate, mode = 'date', onConfirm, ...dialog }: DatePickerModalProps) {
  const isDate = mode === 'date';
  const [text, setText] = useState(dayjs(date).format(isDate ? DAY : 'HH:mm'));
  const chosen = dayjs(isDate ? text : `${dayjs(date).format(DAY)}T${text}`);
  const allowed = text !== '' && chosen.isValid() && !(maximumDate && chosen.isAfter(maximumDate));

  return (
    <DateDialog {...dialog} onConfirm={allowed ? () => onConfirm(chosen.toDate()) : undefined}>
      <input
        type={mode}
        aria-label={isDate ? 'Date' : 'Time'}
        value={text}
        max={isDate && maximumDate ? dayjs(maximumDate).format(DAY) : undefined}
        onChange={({ target }) => setText(target.value)}
        style={{ padding: 10, fontSize: 16 }}
      />
    </DateDialog>
  );
}
