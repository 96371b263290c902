import { useState } from 'react';
import { tagsOf } from '@/components/beautyProfile/BeautyList';
import type { BeautyTagGroup } from '@/types/beauty';
import { chosenGroups } from './tagChoice';

/** The tags chosen from a catalogue: the saved ones, until the user changes any. */
export function useTagChoice(
  catalogue: readonly BeautyTagGroup[] | null,
  saved?: readonly BeautyTagGroup[] | null,
) {
  const [edited, setChosen] = useState<string[]>();
  const chosen = edited ?? tagsOf(saved).map(({ _id }) => _id);
  const groups = chosenGroups(catalogue ?? [], chosen);

  return { chosen, setChosen, groups, isComplete: groups.every(({ subtags }) => subtags?.length) };
}
