import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { t } from '@/i18n';
import { afterTap, aspectWords, type RatingType } from '@/stores/review/writing/ratings';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { capitalizeFirstLetterEachWord } from '@/utils/text';

interface GiveRatingRateProps {
  ratingKey: RatingType;
  value?: number;
  onRate: (value: number) => void;
}

const STARS = [1, 2, 3, 4, 5];

export function GiveRatingRate({ ratingKey, value = 0, onRate }: GiveRatingRateProps) {
  const label = capitalizeFirstLetterEachWord(t(aspectWords(ratingKey)));

  return (
    <View role="radiogroup" aria-label={label} style={styles.row}>
      <Text type="textBaseMedium" style={Layout.flex}>
        {label}
      </Text>
      {STARS.map((star) => (
        <Pressable
          key={star}
          role="radio"
          aria-label={`${star} / ${STARS.length}`}
          aria-checked={star === value}
          style={styles.star}
          onPress={() => onRate(afterTap(value, star))}
        >
          <Icon
            xml={svgIcons.CUSTOM_STAR_ICON}
            width={34}
            height={30}
            fill={star <= value ? Colors.FLAMINGO_600 : Colors.SNOW_7}
          />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  star: { paddingHorizontal: CustomSpacing(2), paddingVertical: CustomSpacing(4) },
});
