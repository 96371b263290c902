import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { capitalizeFirstLetterEachWord } from '@/utils/text';
import { Icon } from '../../icons/Icon';
import { Pill, PillRow } from '../../Pill/Pill';
import { SearchBlock } from '../parts';

interface TrendingSearchProps {
  data?: readonly string[] | null;
  handleTrendingSearchTag: (keyword: string, click: 'suggested_most_trending_click') => void;
}

export function TrendingSearch({ data, handleTrendingSearchTag }: TrendingSearchProps) {
  if (!data?.length) return null;
  const flame = (
    <View style={[styles.flame, Layout.flexCenterMid]}>
      <Icon xml={svgIcons.FIRE_ICON_NO_BG} width={6} height={9} />
    </View>
  );

  return (
    <SearchBlock heading={t('Trending Search')}>
      <PillRow>
        {data.map((keyword) => (
          <Pill
            key={keyword}
            before={flame}
            label={capitalizeFirstLetterEachWord(keyword)}
            labelStyle={styles.label}
            onPress={() => handleTrendingSearchTag(keyword, 'suggested_most_trending_click')}
          />
        ))}
      </PillRow>
    </SearchBlock>
  );
}

const styles = StyleSheet.create({
  flame: {
    width: CustomSpacing(14),
    height: CustomSpacing(14),
    marginRight: CustomSpacing(4),
    borderRadius: CustomSpacing(7),
    backgroundColor: Colors.FLAMINGO_600,
  },
  label: { color: Colors.BLACK_NEUTRAL_900 },
});
