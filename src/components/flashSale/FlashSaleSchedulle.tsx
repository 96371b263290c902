import { useIsFocused } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type TextKey, t } from '@/i18n';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { FlashSale } from '@/types/flashSale';
import { customFormatDate } from '@/utils/dateUtils';
import { type FlashSaleStatus, flashSaleStatus } from '@/utils/flashSaleStatus';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { Text } from '../Text/Text';
import { FlashSaleCounter } from './FlashSaleCounter';

interface FlashSaleSchedulleProps {
  data?: readonly FlashSale[] | null;
  selectedId?: string | null;
  /** "header" is the compact form, without the slot buttons. */
  type?: 'header';
  /** Also called, with true, once the shown slot's countdown is over and its screen is in front. */
  onPress?: (slot: FlashSale, isCountdownOver?: boolean) => void;
}

const LABELS: Record<FlashSaleStatus, TextKey> = {
  end: 'FLASH SALED ENDED',
  live: 'NOW LIVE',
  coming_soon: 'NEXT FLASH SALE',
};

function Countdown({
  slot,
  caption,
  onRefresh,
}: {
  slot: FlashSale;
  caption: string;
  onRefresh?: () => void;
}) {
  const date = slot.is_live ? slot.end_date : slot.start_date;
  return (
    <View style={styles.countdown}>
      <Text type="textBaseSmall">{caption.trim()}</Text>
      {date ? <FlashSaleCounter key={slot._id} date={date} onRefresh={onRefresh} /> : null}
    </View>
  );
}

/** The state of the shown flash-sale slot, and a button for each slot. */
export function FlashSaleSchedulle({ data, selectedId, type, onPress }: FlashSaleSchedulleProps) {
  const slot = data?.find(({ _id }) => _id === selectedId);
  const status = flashSaleStatus(data, selectedId);
  const isFocused = useIsFocused();

  if (type === 'header') {
    return (
      <View style={Layout.flexRowBetween}>
        <Text role="heading" type="ratingLabel">
          Flash Sale
        </Text>
        {slot && !slot.is_ended && (
          <Countdown slot={slot} caption={slot.is_live ? t('Ends in') : t('Starts in')} />
        )}
      </View>
    );
  }

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.band}
      contentContainerStyle={styles.strip}
    >
      {data && (
        <View style={styles.status}>
          <Text type="textBaseBold">{t(LABELS[status])}</Text>
          {slot && status !== 'end' && (
            <Countdown
              slot={slot}
              caption={slot.is_live ? t('END_IN_FS') : t('START_IN_FS')}
              onRefresh={isFocused ? () => onPress?.(slot, true) : undefined}
            />
          )}
        </View>
      )}
      {data?.map((slot) => (
        <GlobalButton
          key={slot._id}
          size="medium"
          isOn={slot._id === selectedId}
          label={customFormatDate(slot.start_date, 'HH:mm')}
          buttonStyle={slot._id !== selectedId && styles.idle}
          onPress={() => onPress?.(slot)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  band: { flexGrow: 0, backgroundColor: Colors.ROSSIE_200 },
  strip: {
    alignItems: 'center',
    gap: CustomSpacing(8),
    minHeight: CustomSpacing(52),
    paddingVertical: CustomSpacing(8),
    paddingHorizontal: PAGE_MARGIN,
  },
  status: { gap: CustomSpacing(2), marginRight: CustomSpacing(24) },
  countdown: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(4) },
  idle: { backgroundColor: Colors.CHARCOAL_200 },
});
