import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

/** Resolves once a tab holds the pages that links open. During a first launch there are none yet. */
export function untilTabsAreUp(container: NavigationContainerRef<ParamListBase>) {
  const areUp = () =>
    container
      .getRootState()
      ?.routes.some(({ name, state }) => name === 'Root' && state?.routes.some((tab) => tab.state));

  return new Promise<void>((resolve) => {
    const stop = container.addListener('state', settle);
    function settle() {
      if (!areUp()) return;
      stop();
      resolve();
    }
    settle();
  });
}
