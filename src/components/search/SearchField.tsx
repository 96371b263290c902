import { StyleSheet } from 'react-native';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { SimpleSearchBar, type SimpleSearchBarProps } from '../SimpleSearchBar/SimpleSearchBar';

interface SearchFieldProps extends SimpleSearchBarProps {
  /** White and outlined, in place of grey. */
  isActive: boolean;
}

/** The field in the bar of a page that suggests while the user types. */
export const SearchField = ({ isActive, ...bar }: SearchFieldProps) => (
  <SimpleSearchBar
    showCrossButton
    hideCrossIcon={bar.value === ''}
    placeholder={t('I’m bored. I’m looking for something…')}
    searchIconColor={Colors.CHARCOAL_400}
    style={[styles.field, isActive && styles.active]}
    {...bar}
  />
);

const styles = StyleSheet.create({
  field: {
    flex: 1,
    gap: CustomSpacing(8),
    paddingVertical: CustomSpacing(7),
    borderWidth: 1,
    borderColor: Colors.NEUTRAL_100,
  },
  active: { borderColor: Colors.NEUTRAL_300, backgroundColor: Colors.WHITE },
});
