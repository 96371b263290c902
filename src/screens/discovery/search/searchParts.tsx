import { useState } from 'react';
import { svgIcons } from '@/assets';
import { BagHeaderIcon, ClosestResultsNote, SearchField, SimpleTabBar } from '@/components';
import { isVietnam } from '@/utils/session';
import { NotFound } from '../NotFound';
import { Band } from '../Page';
import { CONTENTS_TAB, PRODUCTS_TAB, USERS_TAB } from './searchRules';

interface ReviewSearchHeaderProps {
  value: string;
  /** The clear button reports the empty text. */
  handleChangeKeyword: (keyword: string) => void;
  onSubmitEditing?: () => void;
  autoFocus?: boolean;
}

export function ReviewSearchHeader({
  value,
  handleChangeKeyword,
  onSubmitEditing,
  autoFocus,
}: ReviewSearchHeaderProps) {
  const [isFocused, setFocused] = useState(false);

  return (
    <>
      <SearchField
        searchIcon={null}
        autoFocus={autoFocus}
        value={value}
        isActive={isFocused}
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
