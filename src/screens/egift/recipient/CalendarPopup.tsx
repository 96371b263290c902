import { StyleSheet, View } from 'react-native';
import { Calendar } from 'react-native-calendars';
import { GlobalButton, Overlay, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE } from '@/theme';
import { dateToVietnamStr } from '@/utils/dateTexts';
import { isVietnam } from '@/utils/session';
import { dateOfDay, deliveryRange, localDay } from '../common/deliveryDay';

interface CalendarPopupProps {
  date: Date;
  onChange: (date: Date) => void;
  onSelect: () => void;
  onCancel: () => void;
}

const THEME = {
  arrowColor: Colors.BLACK,
  todayTextColor: Colors.BUTTON_RED,
  dayTextColor: Colors.BLACK_NEUTRAL_900,
  monthTextColor: Colors.BLACK_NEUTRAL_900,
  selectedDayBackgroundColor: Colors.BUTTON_RED,
  textDayFontFamily: FONT_FAMILY.LATO_REGULAR,
  textMonthFontFamily: FONT_FAMILY.LATO_BOLD,
  textDayHeaderFontFamily: FONT_FAMILY.LATO_REGULAR,
};

const headline = (date: Date) =>
  isVietnam()
    ? dateToVietnamStr(date)
    : date.toLocaleDateString('en-Es', { weekday: 'short', month: 'short', day: 'numeric' });

export const CalendarPopup = ({ date, onChange, onSelect, onCancel }: CalendarPopupProps) => (
  <Overlay style={styles.backdrop} onRequestClose={onCancel}>
    <View style={styles.card}>
      <View style={styles.header}>
        {!isVietnam() && <Text style={styles.white}>Start Date</Text>}
        <Text style={styles.white}>{date.getFullYear()}</Text>
        <Text role="heading" type="textBaseBold" style={[styles.white, styles.large]}>
          {headline(date)}
        </Text>
      </View>
      <Calendar
        {...deliveryRange()}
        hideExtraDays
        disableAllTouchEventsForDisabledDays
        testID="calendar"
        theme={THEME}
        current={localDay(date)}
        markedDates={{ [localDay(date)]: { selected: true } }}
        onDayPress={({ dateString }) => onChange(dateOfDay(dateString))}
      />
      <View style={styles.buttons}>
        <GlobalButton
          type="ghost"
          isCapitalize={false}
          label={t('Cancel').toUpperCase()}
          onPress={onCancel}
        />
        <GlobalButton type="ghost" isCapitalize={false} label={t('SELECT_EGIFT_MODAL')} onPress={onSelect} />
      </View>
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  backdrop: { alignItems: 'stretch', padding: CustomSpacing(28), backgroundColor: Colors.BLACK_70 },
  card: { overflow: 'hidden', borderRadius: CustomSpacing(8), backgroundColor: Colors.WHITE },
  header: { gap: CustomSpacing(6), padding: CustomSpacing(20), backgroundColor: Colors.BLACK },
  white: { color: Colors.WHITE },
  large: { fontSize: FONT_SIZE.huge },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: CustomSpacing(16),
    padding: CustomSpacing(16),
  },
});
