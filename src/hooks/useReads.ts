import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { Outcome } from '@/stores/core/request';
import { useWhileMissing } from './useWhileMissing';

/**
 * What a page or block shows, read when it opens and then on each focus until all of it has arrived.
 * `read` is for its "Try again".
 */
export function useReads(start: () => Promise<Outcome<unknown>>[]) {
  const navigation = useNavigation();
  const [progress, setProgress] = useState<'reading' | 'failed' | 'read'>('reading');
  const turns = useRef(0);

  async function read() {
    turns.current += 1;
    const turn = turns.current;
    setProgress('reading');
    const endings = (await Promise.all(start())).map(({ status }) => status);
    if (turn !== turns.current) return;

    if (endings.includes('rejected')) setProgress('failed');
    else if (!endings.includes('ignored')) setProgress('read');
    // Another page's read took this one's place, and may fail for all this page knows.
    else if (navigation.isFocused()) void read();
  }
  useWhileMissing(progress === 'read', read);

  return { isReading: progress === 'reading', hasFailed: progress === 'failed', read };
}
