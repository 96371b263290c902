import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { PickerField, Text } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing, FONT_FAMILY } from '@/theme';
import { getCurrentDate } from '@/utils/dateUtils';
import { notPast } from '../common/deliveryDay';
import { CalendarPopup } from './CalendarPopup';
import { applyCalendarLocale } from './calendarLocale';

interface CalendarModalProps {
  value?: Date;
  onPressSelectDate: (date: Date) => void;
}

/** The delivery date's field, which opens a month calendar. */
export function CalendarModal({ value, onPressSelectDate }: CalendarModalProps) {
  const [isOpen, setOpen] = useState(false);
  const [pending, setPending] = useState(() => value ?? getCurrentDate().toDate());
  const label = t('Tanggal Penerimaan');
  const text = value?.toLocaleDateString('en-Es', { day: 'numeric', month: 'long', year: 'numeric' });

  function open() {
    Keyboard.dismiss();
    applyCalendarLocale();
    setPending(notPast);
    setOpen(true);
  }

  function select() {
    onPressSelectDate(pending);
    setOpen(false);
  }

  return (
    <View>
      <PickerField label={label} placeholder={label} value={text} icon={svgIcons.CALENDER} onPress={open} />
      {!value && (
        <Text type="timeLabel" style={styles.hint}>
          *{t('EGIFT_DATE_MAX_ONE_MONTH_FROM_NOW')}
        </Text>
      )}
      {isOpen && (
        <CalendarPopup
          date={pending}
          onChange={setPending}
          onSelect={select}
          onCancel={() => setOpen(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { marginTop: CustomSpacing(4), fontFamily: FONT_FAMILY.LATO_ITALIC },
});
