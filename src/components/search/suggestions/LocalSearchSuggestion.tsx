import { useNavigation } from '@react-navigation/native';
import { t } from '@/i18n';
import { isVietnam } from '@/utils/session';
import { toTitleCase } from '@/utils/text';
import { Text } from '../../Text/Text';
import { SearchDivider } from '../parts';
import { SuggestionRow } from './SuggestionRow';

interface LocalSearchSuggestionProps {
  keyword: string;
  /** The route name of the list the search started from; without it there is only the whole-shop row. */
  screenName?: string;
  title?: string;
  /** On a list's own results page: reloads that page instead of opening one. */
  handleSearchInSearch?: () => void;
  isfromLocalSeach?: boolean;
}

interface ListKind {
  title?: () => string;
  route?: 'FlashSaleSearchResult' | 'PromotionSearchResult';
}

const LIST_KINDS: Record<string, ListKind> = {
  FlashSaleDetailScreen: { title: () => 'Flash Sale', route: 'FlashSaleSearchResult' },
  PromotionScreen: { title: () => t('Promotion'), route: 'PromotionSearchResult' },
  NewArrivalScreen: { title: () => t('New Arrivals') },
  BestSellerScreen: { title: () => t('Best Sellers') },
};

const SHOP = 'Tavrine';

const LocalSearchCard = ({
  keyword,
  type,
  handleSearch,
}: {
  keyword: string;
  type: string;
  handleSearch: () => void;
}) => (
  <SuggestionRow onPress={handleSearch}>
    <Text type="textBaseBold" numberOfLines={1}>
      {keyword}
    </Text>
    <Text type="timeLabel">{`${t('search')} “${keyword}” ${type === SHOP ? t('in_global') : t('in_local')} ${isVietnam() ? type : toTitleCase(type)}`}</Text>
  </SuggestionRow>
);

/** Offers to search the keyword in the current list, or in the whole shop. */
export function LocalSearchSuggestion({
  keyword,
  screenName = '',
  title: hostTitle = '',
  handleSearchInSearch,
  isfromLocalSeach = false,
}: LocalSearchSuggestionProps) {
  const navigation = useNavigation();
  const kind = LIST_KINDS[screenName];
  const title = kind?.title?.() ?? hostTitle;
  // Until its record has arrived, a brand, category or campaign bears the name of its route.
  const isNamed = screenName !== '' && title !== '' && title !== screenName;
  const openListSearch = () =>
    navigation.navigate(kind?.route ?? 'LocalSearchResultScreen', { keyword, title, screenName });

  return (
    <>
      {isNamed && (
        <LocalSearchCard
          keyword={keyword}
          type={title}
          handleSearch={handleSearchInSearch ?? openListSearch}
        />
      )}
      <LocalSearchCard
        keyword={keyword}
        type={SHOP}
        handleSearch={() => navigation.navigate('SearchResultScreen', { isfromLocalSeach })}
      />
      <SearchDivider />
    </>
  );
}
