import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { getAsyncStorageData, storeAsyncStorageData } from '@/utils/storageHelpers';

/**
 * A tour that shows once per device, and only while its screen is in front. Until its mark has been read it is
 * neither due nor done.
 */
export function useTour(storageKey: string) {
  const isFocused = useIsFocused();
  const [status, setStatus] = useState<'init' | 'due' | 'done'>('init');

  useEffect(() => {
    void getAsyncStorageData(storageKey).then((mark) =>
      setStatus((last) => (mark || last === 'done' ? 'done' : 'due')),
    );
  }, [storageKey]);

  function finish() {
    void storeAsyncStorageData(storageKey, 'DONE');
    setStatus('done');
  }

  return { isDue: status === 'due' && isFocused, isDone: status === 'done', finish };
}
