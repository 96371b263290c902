import { type Dispatch, type SetStateAction, useState } from 'react';
import { useStableCallback } from '@/hooks/useStableCallback';
import type { Filter } from '@/types/api';
import { toggled } from '@/utils/lists';
import { getRatingFilterValue } from '@/utils/reviewFilters';

export interface ProductFilterOptions {
  defaultRating?: number;
  defaultTavrineStatus?: boolean;
  defaultTags?: string[];
  /** These three hear of each change before it is applied, so that the caller can keep it. */
  updateRating: (rating: number) => void;
  updateTavrineStatus: (isAvailable: boolean) => void;
  updateTags: Dispatch<SetStateAction<string[]>>;
  onApplyFilter: (filter: Filter) => void;
  onResetFilter: () => void;
  onClose: () => void;
}

export function useProductFilter(options: ProductFilterOptions) {
  const [rating, setRating] = useState(options.defaultRating ?? 0);
  const [isAvailable, setIsAvailable] = useState(options.defaultTavrineStatus ?? false);
  const [tags, setTags] = useState(options.defaultTags ?? []);

  function changeRating(next: number) {
    setRating(next);
    options.updateRating(next);
  }

  function changeAvailability(next: boolean) {
    setIsAvailable(next);
    options.updateTavrineStatus(next);
  }

  function changeTags(change: SetStateAction<string[]>) {
    setTags(change);
    options.updateTags(change);
  }

  const toggleTag = useStableCallback((id: string) => changeTags((ids) => toggled(ids, id)));

  function reset() {
    changeRating(0);
    changeAvailability(false);
    changeTags([]);
    options.onResetFilter();
    options.onClose();
  }

  function apply() {
    options.onApplyFilter({
      ...(rating > 0 && { 'review_stats.average_rating': getRatingFilterValue(rating) }),
      ...(tags.length > 0 && { 'tags.id': { $in: tags } }),
      ...(isAvailable && { is_active_in_tavrine: true }),
    });
    options.onClose();
  }

  return {
    rating,
    isAvailable,
    tags,
    toggleRating: (pressed: number) => changeRating(pressed === rating ? 0 : pressed),
    toggleAvailability: () => changeAvailability(!isAvailable),
    toggleTag,
    reset,
    apply,
  };
}
