import type { RootNavigation } from '@/types/navigation';

/** Tells later whether the user is still on the page that is in front now: what comes late moves nobody. */
export function stillThere(navigation: Pick<RootNavigation, 'getCurrentRoute'>) {
  const page = navigation.getCurrentRoute()?.key;
  return () => navigation.getCurrentRoute()?.key === page;
}
