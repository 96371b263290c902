import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { BagHeaderIcon, SimpleSearchBar, SimpleTabBar } from '@/components';
import { ClosestResultsNote } from '@/components/search/parts';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { isVietnam } from '@/utils/session';
import { NotFound } from '../NotFound';
import { Band } from '../Page';
import { CONTENTS_TAB, PRODUCTS_TAB, USERS_TAB } from './searchRules';

interface ReviewSearchHeaderProps {
  value: string;
  /** The clear button reports the empty text. */
  handleChangeKeyword: (keyword: string) => void;
  onSubmitEditing?: () => void;
}

export function ReviewSearchHeader({ value, handleChangeKeyword, onSubmitEditing }: ReviewSearchHeaderProps) {
  const [isFocused, setFocused] = useState(false);

  return (
    <>
      <SimpleSearchBar
        showCrossButton
        searchIcon={null}
        hideCrossIcon={value === ''}
        placeholder={t('I’m bored. I’m looking for something…')}
        value={value}
        style={[styles.field, isFocused && styles.focused]}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        onKeywordChange={handleChangeKeyword}
        onSubmitEditing={() => onSubmitEditing?.()}
      />
      <BagHeaderIcon />
    </>
  );
}

const TABS = [
  { key: PRODUCTS_TAB, title: 'PRODUCTS', isUpperCase: true },
  { key: CONTENTS_TAB, title: 'CONTENTS', isUpperCase: true },
  { key: USERS_TAB, title: 'USERS', isUpperCase: true },
];

export function SearchTabs({ active, onChange }: { active: number; onChange: (tab: number) => void }) {
  const tabs = TABS.filter(({ key }) => key !== CONTENTS_TAB || !isVietnam());
  return <SimpleTabBar dynamicWidth tabs={tabs} initialRoute={active} onTabChanged={onChange} />;
}

export const NotExactFound = ({ keyword, ofProducts }: { keyword: string; ofProducts?: boolean }) => (
  <>
    <ClosestResultsNote keyword={keyword} textKey={ofProducts ? 'searchResultMSG' : 'searchResultUserMSG'} />
    <Band />
  </>
);

export const NoContent = () => (
  <NotFound
    icon={svgIcons.CONTENT_NOT_FOUND}
    label="Sorry dear, no content found"
    notes="We cant find any content matching your search"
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
  focused: { borderColor: Colors.NEUTRAL_300, backgroundColor: Colors.WHITE },
});
