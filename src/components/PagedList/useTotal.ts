import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

/** A list's length that could not be had is asked for again when the user comes back to the list. */
export const useTotal = (pager?: { ensureTotal?(): void }) =>
  useFocusEffect(useCallback(() => pager?.ensureTotal?.(), [pager]));
