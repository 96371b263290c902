import { useNavigation } from '@react-navigation/native';
import type { Category } from '@/types/category';
import { markKeyword } from '../keywordRules';
import { MarkedText } from '../parts';
import { SuggestionRow } from './SuggestionRow';

interface CategorySearchSuggestionsProps {
  data?: readonly Category[] | null;
  searchKeyword?: string;
  handleTracker?: (click: 'suggested_category_click') => void;
}

export function CategorySearchSuggestions({
  data,
  searchKeyword = '',
  handleTracker,
}: CategorySearchSuggestionsProps) {
  const navigation = useNavigation();

  function open({ _id, name }: Category) {
    navigation.navigate('ShopCategoryScreen', { ID: _id, type: '', title: name });
    handleTracker?.('suggested_category_click');
  }

  return data?.map((category) => (
    <SuggestionRow key={category._id} onPress={() => open(category)}>
      <MarkedText pieces={markKeyword(category.name, searchKeyword)} />
    </SuggestionRow>
  ));
}
