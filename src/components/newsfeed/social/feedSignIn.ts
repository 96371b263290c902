import type { SignInRoute } from '@/hooks/useSignInGate';
import { isVietnam } from '@/utils/session';

/** Where the feed's controls send a guest. Vietnam has no feed tab, so there it is the stack in front. */
export const feedSignIn = (): SignInRoute => ({
  sendGoBack: true,
  tab: isVietnam() ? undefined : 'Newsfeed',
});
