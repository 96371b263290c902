import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { branch } from '@/platform/branch';
import { useStores } from '@/stores/useStores';
import type { StackNavigation } from '@/types/navigation';
import { handleLink } from './handleLink';

/** Turns the link that started the app, and every later one, into a screen. */
export function BranchController() {
  const root = useStores();
  const navigation = useNavigation<StackNavigation>();
  useEffect(() => branch.subscribe((link) => handleLink(link, root, navigation)), [root, navigation]);
  return null;
}
