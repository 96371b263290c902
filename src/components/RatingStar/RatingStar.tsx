import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { CustomSpacing } from '@/theme';
import { formatCurrency } from '@/utils/price';
import { Icon } from '../icons/Icon';
import { HStack } from '../Stack/Stack';
import { Text } from '../Text/Text';
import { CountStar, FILLED_STAR, GREY_STAR, ListStar } from './stars';

export interface RatingStarProps {
  rating?: number | string | null;
  starWidth?: number;
  starHeight?: number;
  count?: number | string | null;
  /** Shows `count` as given, such as "1.2k" or zero. */
  showCount?: boolean;
  isSingleStar?: boolean;
  /** Fills the single star even for a rating of zero. */
  showColoredStar?: boolean;
  isHideStar?: boolean;
  /** "countStar" draws `rating` stars, for a filter chip; "noStar" draws the stars without texts. */
  type?: 'countStar' | 'noStar';
  selected?: boolean;
  ratingText?: StyleProp<TextStyle>;
  ratingCountText?: StyleProp<TextStyle>;
  starStyleCustom?: { marginRight?: number };
}

function countText({ count, showCount }: RatingStarProps) {
  if (showCount) return count ?? undefined;
  const total = Number(String(count ?? '').replace(/[()]/g, ''));
  return total ? formatCurrency(total) : undefined;
}

export const RatingStar = memo(function RatingStar(props: RatingStarProps) {
  const {
    rating = 5,
    starWidth = 16,
    starHeight = 16,
    type,
    selected,
    ratingText,
    isSingleStar,
    isHideStar,
  } = props;
  const score = Number.parseFloat(String(rating)) || 0;
  const size = { width: starWidth, height: starHeight };
  const count = countText(props);

  if (type === 'countStar') return <CountStar rating={score} {...{ selected, ratingText }} {...size} />;

  return (
    <HStack alignment="center">
      {!isHideStar && (
        <View
          accessible
          role="img"
          aria-label={`${score.toFixed(1)} / 5`}
          style={!isSingleStar && styles.fiveStars}
        >
          {isSingleStar ? (
            <Icon {...(score || props.showColoredStar ? FILLED_STAR : GREY_STAR)} {...size} />
          ) : (
            <ListStar rating={score} margin={props.starStyleCustom?.marginRight} {...size} />
          )}
        </View>
      )}
      {type !== 'noStar' && (
        <HStack alignment="center" gap={CustomSpacing(4)}>
          <Text type="ratingLabel" style={ratingText}>
            {score.toFixed(1)}
          </Text>
          {count !== undefined && (
            <Text type="timeLabel" style={props.ratingCountText}>
              ({count})
            </Text>
          )}
        </HStack>
      )}
    </HStack>
  );
});

const styles = StyleSheet.create({
  fiveStars: { marginRight: CustomSpacing(5) },
});
