import type { NavigationState } from '@react-navigation/native';
import type { TabName } from '@/types/navigation';
import type { SessionRecord } from '@/types/session';
import type { TabStackName } from '../stacks';

type Session = Pick<SessionRecord, 'authenticated' | 'country'>;

export const tabsFor = ({ authenticated, country }: Session): { name: TabName; stack: TabStackName }[] => [
  { name: 'Shop', stack: 'shop' },
  { name: 'Review', stack: 'review' },
  { name: 'ScanProduct', stack: authenticated ? 'scan' : 'guest' },
  country === 'Vietnam' ? { name: 'Store', stack: 'store' } : { name: 'Newsfeed', stack: 'newsfeed' },
  { name: 'Profile', stack: authenticated ? 'profile' : 'guest' },
];

/** The bar shows on a tab's first screen, but never over the scanner or a sign-in. */
export function showTabInScreen(
  { name, params, state }: NavigationState['routes'][number],
  authenticated: boolean,
) {
  if (name === 'ScanProduct' || (name === 'Profile' && !authenticated)) return false;
  // A tab keeps the parameters it was opened with, so they count only until its stack has reported.
  if (!state) return !(params && 'screen' in params && params.screen === 'ProfileEditScreen');
  return state.routes.length === 1 && state.routes[0]?.name !== 'LoginScreen';
}
