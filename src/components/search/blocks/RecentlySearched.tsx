import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { SearchHistoryEntry } from '@/types/search';
import { IconButton } from '../../icons/IconButton';
import { Pill, PillRow } from '../../Pill/Pill';
import { Text } from '../../Text/Text';
import { SearchBlock } from '../parts';

interface RecentlySearchedProps {
  data?: readonly SearchHistoryEntry[] | null;
  handleSearch: (keyword: string, click: 'recently_search_click') => void;
}

export function RecentlySearched({ data, handleSearch }: RecentlySearchedProps) {
  const { searchHistory } = useStores().shopStore;
  if (!data?.length) return null;

  const clearAll = (
    <Pressable role="button" hitSlop={12} onPress={() => searchHistory.clearAllRecentlySearched()}>
      <Text type="textBaseBold" style={styles.clear}>
        {t('Clear')}
      </Text>
    </Pressable>
  );

  return (
    <SearchBlock heading={t('Recently Searched')} action={clearAll}>
      <PillRow>
        {data.map(({ _id, keyword }) => (
          // The cross lies over the pill, not in it: a screen reader cannot reach a button inside a button.
          <View key={_id} style={Layout.flexMid}>
            <Pill
              label={keyword}
              labelStyle={styles.label}
              onPress={() => handleSearch(keyword, 'recently_search_click')}
            />
            <IconButton
              accessibilityLabel={`${t('Remove')} ${keyword}`}
              iconSource={svgIcons.CLEAR_ICON}
              width={14}
              height={14}
              fill={Colors.GAINSBORO}
              spacerSize={0}
              containerStyle={styles.cross}
              onPress={() => searchHistory.deleteRecenlySearched(_id)}
            />
          </View>
        ))}
      </PillRow>
    </SearchBlock>
  );
}

const styles = StyleSheet.create({
  clear: { color: Colors.FLAMINGO_600 },
  label: { marginRight: CustomSpacing(20), color: Colors.BLACK_NEUTRAL_900 },
  cross: { position: 'absolute', right: CustomSpacing(10) },
});
