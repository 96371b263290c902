import { NavigationContainerRefContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { branch } from '@/platform/branch';
import { useStores } from '@/stores/useStores';
import { handleLink } from './handleLink';
import { untilPagesCanOpen } from './untilPagesCanOpen';

/** Turns the link that started the app, and every later one, into a screen. */
export function BranchController() {
  const root = useStores();
  const container = useContext(NavigationContainerRefContext);

  useEffect(
    () =>
      container &&
      branch.subscribe(async (link) => {
        await untilPagesCanOpen(container);
        await handleLink(link, root, container);
      }),
    [root, container],
  );
  return null;
}
