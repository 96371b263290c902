import { SimpleSearchBar, type SimpleSearchBarProps } from '../SimpleSearchBar/SimpleSearchBar';

interface SearchFilterProps
  extends Pick<
    SimpleSearchBarProps,
    'placeholder' | 'placeholderTextColor' | 'onPress' | 'searchIconColor' | 'style'
  > {
  onChangeKeyword: (keyword: string) => void;
}

export const SearchFilter = ({ onChangeKeyword, ...props }: SearchFilterProps) => (
  <SimpleSearchBar {...props} onKeywordChange={onChangeKeyword} />
);
