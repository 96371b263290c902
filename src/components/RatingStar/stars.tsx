import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { Icon, type IconProps } from '../icons/Icon';
import { HStack } from '../Stack/Stack';
import { Text } from '../Text/Text';

const STAR_GAP = 2;

export const GREY_STAR = { xml: svgIcons.STAR_GREY_ICON, fill: Colors.NEUTRAL_300 };
export const FILLED_STAR = { xml: svgIcons.STAR_FILL_ICON };

function StarRow({ count, ...star }: IconProps & { count: number }) {
  return (
    <View style={styles.row}>
      {Array.from({ length: count }, (_, index) => index + 1).map((value) => (
        <Icon key={value} {...star} style={styles.star} />
      ))}
    </View>
  );
}

interface ListStarProps {
  rating: number;
  width: number;
  height: number;
  margin?: number;
}

/** Five grey stars under five filled ones that are cut off at the rating. */
export function ListStar({ rating, margin = STAR_GAP, ...size }: ListStarProps) {
  const star = CustomSpacing(size.width);
  const filled = Math.min(1, (rating * star + margin) / (5 * star + margin));
  return (
    <View>
      <StarRow count={5} {...GREY_STAR} {...size} />
      {rating > 0 && (
        <View testID="filled-stars" style={[styles.overlay, { width: `${filled * 100}%` }]}>
          <StarRow count={5} {...FILLED_STAR} {...size} />
        </View>
      )}
    </View>
  );
}

interface CountStarProps extends Omit<ListStarProps, 'margin'> {
  selected?: boolean;
  ratingText?: StyleProp<TextStyle>;
}

/** As many stars as the rating, and its number: the content of a filter chip. */
export const CountStar = ({ rating, selected, ratingText, ...size }: CountStarProps) => (
  <HStack alignment="center" gap={STAR_GAP}>
    <StarRow count={rating} xml={selected ? svgIcons.STAR_FILL_WHITE_ICON : FILLED_STAR.xml} {...size} />
    <Text type="timeLabel" style={[ratingText, styles.chip, selected && styles.selectedChip]}>
      {rating}
    </Text>
  </HStack>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: STAR_GAP },
  star: { flexShrink: 0 },
  overlay: { position: 'absolute', top: 0, left: 0, overflow: 'hidden' },
  chip: { fontSize: FONT_SIZE.fontSize13, color: Colors.CHARCOAL_400 },
  selectedChip: { color: Colors.WHITE },
});
