import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import { LoadFailure } from '@/components';
import type { SearchAnswer } from '@/stores/shop/search/SearchAnswer';
import { useStores } from '@/stores/useStores';
import { CONTENTS_TAB, USERS_TAB } from './searchRules';

interface AnsweredProps {
  tab: number;
  onRetry: () => void;
  children: ReactElement;
}

const hasFailed = ({ pages }: SearchAnswer) => pages.error !== null && !pages.loaded;

/** What a tab found, or a retry: a search that failed has not found nothing. */
export const Answered = observer(({ tab, onRetry, children }: AnsweredProps) => {
  const { globalFilterStore, reviewStore } = useStores();
  const { getUsersReviewResponse: users, getUsersReviewError: usersError } = reviewStore.userSearch;

  function isMissing() {
    if (tab === USERS_TAB) return !users && usersError !== null;
    return hasFailed(tab === CONTENTS_TAB ? globalFilterStore.contents : globalFilterStore.products);
  }

  return isMissing() ? <LoadFailure onRetry={onRetry} /> : children;
});
