import { useRef, useState } from 'react';
import type { Outcome } from '@/stores/core/request';
import type { SectionCategory } from '@/types/campaign';

/** Loads the categories of a section, one page of each at a time. */
export function useCategoryPages(
  fetchPage: (category: SectionCategory, skip: number) => Promise<Outcome<unknown>>,
) {
  const underWay = useRef(new Set<string>());
  const [progress, setProgress] = useState<Record<string, 'loading' | 'failed' | 'loaded'>>({});

  async function load(category: SectionCategory, skip = 0): Promise<Outcome<unknown>> {
    const { title } = category;
    if (underWay.current.has(title)) return { status: 'ignored' };
    underWay.current.add(title);
    setProgress((all) => ({ ...all, [title]: 'loading' }));
    const outcome = await fetchPage(category, skip);
    underWay.current.delete(title);
    setProgress((all) => ({ ...all, [title]: outcome.status === 'fulfilled' ? 'loaded' : 'failed' }));
    return outcome;
  }

  return { progress, load };
}
