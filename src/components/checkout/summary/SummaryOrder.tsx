import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { ShippingOption } from '@/types/shipping';
import { IconButton } from '../../icons/IconButton';
import { Text } from '../../Text/Text';
import { BubbleNote } from '../BubbleNote';
import { CheckoutBlock } from '../CheckoutBlock';
import { SummaryOrderItem } from './SummaryOrderItem';
import type { SummaryLine } from './summaryLine';

interface SummaryOrderProps {
  isEgift?: boolean;
  /** A cart or an order. */
  data?: { products?: SummaryLine[]; free_products?: SummaryLine[]; is_beauty_trovia?: boolean } | null;
  shipping?: Pick<ShippingOption, 'type'> | null;
}

// A gift or a special price can be a second line of the same variant.
const keyOf = (line: SummaryLine, place: number) => `${line._id ?? line.id}-${line.combination_id}-${place}`;

export function SummaryOrder({ isEgift = false, data, shipping }: SummaryOrderProps) {
  const [isExpanded, setExpanded] = useState(false);
  if (!data?.products) return null;

  const { products, free_products = [], is_beauty_trovia } = data;
  const lines = [...products, ...free_products];
  const shown = isExpanded ? lines : products.slice(0, 1);

  return (
    <CheckoutBlock
      title={`${t('Summary Order')} ${t('(%s Items)').trim().replace('%s', String(lines.length))}`}
    >
      <View style={styles.lines}>
        {shown.map((line, place) => (
          <SummaryOrderItem
            key={keyOf(line, place)}
            data={line}
            isGwp={place >= products.length}
            isBeautyTrovia={is_beauty_trovia && place < products.length}
            isEgift={isEgift}
            isStorePickup={shipping?.type === 'self_pick_up'}
            isLastIndex={place === lines.length - 1}
          />
        ))}
      </View>
      {lines.length > 1 && (
        <IconButton
          reverse
          aria-expanded={isExpanded}
          iconSource={isExpanded ? svgIcons.CHEVRON_UP_ICON : svgIcons.CHEVRON_DOWN_ICON}
          fill={Colors.BUTTON_RED}
          width={12}
          height={8}
          spacerSize={CustomSpacing(6)}
          containerStyle={styles.toggle}
          onPress={() => setExpanded(!isExpanded)}
        >
          <Text type="textBaseBold" style={styles.toggleText}>
            {t(isExpanded ? 'Show less' : 'See more')}
          </Text>
        </IconButton>
      )}
      {isEgift && (
        <BubbleNote>
          <Text type="textBaseSmall">
            {t(
              'Pengiriman E-Gift card tidak akan dikenakan biaya karena akan dikirimkan melalui email penerima',
            )}
          </Text>
        </BubbleNote>
      )}
    </CheckoutBlock>
  );
}

const styles = StyleSheet.create({
  lines: { marginHorizontal: CustomSpacing(-16), marginTop: CustomSpacing(-8) },
  toggle: { alignSelf: 'center' },
  toggleText: { color: Colors.BUTTON_RED },
});
