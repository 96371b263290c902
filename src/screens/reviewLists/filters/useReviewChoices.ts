import { useEffect, useMemo, useState } from 'react';
import { useSame } from '@/hooks/useSame';
import { useStableCallback } from '@/hooks/useStableCallback';
import type { Filter } from '@/types/api';
import type { TagsType } from '@/utils/reviewFilters';
import { MOST_RELEVANT } from '../sheets/options';
import { filterOf, type ReviewChoices, type ReviewTab, TAB_FILTERS } from './reviewChoices';

export interface ChoiceReports {
  tagsType: TagsType;
  /** At first, and after every change of the choices or the tab. */
  onUpdateFilter: (query: { filter: Filter; sort: string }) => void;
  /** At first, and after every change of the choices. The counts never follow the tab. */
  onUpdateCount: (query: { filter: Filter }) => void;
}

export function useReviewChoices({ tagsType, onUpdateFilter, onUpdateCount }: ChoiceReports) {
  const [tab, setTab] = useState<ReviewTab>('all');
  const [choices, setChoices] = useState<ReviewChoices>({ concerns: [] });
  const reportList = useStableCallback(onUpdateFilter);
  const reportCounts = useStableCallback(onUpdateCount);

  // An age group's dates count back from now, so at each render they would be others.
  const filter = useMemo(() => filterOf(choices, tagsType), [choices, tagsType]);
  const sort = (choices.sort ?? MOST_RELEVANT).value;
  const listQuery = useSame({ filter: { ...filter, ...TAB_FILTERS[tab] }, sort });

  useEffect(() => {
    reportList(listQuery);
  }, [listQuery, reportList]);

  useEffect(() => {
    reportCounts({ filter });
  }, [filter, reportCounts]);

  return {
    tab,
    setTab,
    choices,
    choose: (change: Partial<ReviewChoices>) => setChoices((last) => ({ ...last, ...change })),
    handleClearFilter: () => setChoices({ concerns: [] }),
  };
}
