import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import type { RouteName } from '@/types/navigation';

type Container = Pick<NavigationContainerRef<ParamListBase>, 'getRootState' | 'getCurrentRoute'>;

/** Without these pages nobody can go on to pay for the order. */
const PAYMENT_PAGES = new Set<string>([
  'CheckoutStepTwoScreen',
  'CreditCardScreen',
  'CreditCardFailedFormScreen',
  'WaitingforPaymentScreen',
] satisfies RouteName[]);

const openStacks = (container: Container) =>
  container
    .getRootState()
    ?.routes.find(({ name }) => name === 'Root')
    ?.state?.routes.flatMap(({ state }) => state ?? []) ?? [];

/** An order is being placed or paid, if only under another page. */
export const isPaying = (container: Container) =>
  openStacks(container).some(({ routes }) => routes.some(({ name }) => PAYMENT_PAGES.has(name)));

/** Above the form may lie the entry of a guardian's code. */
const isCompletingProfile = (container: Container) =>
  container.getRootState()?.routes.some(({ name }) => name === 'CompleteProfileScreen');

/**
 * Resolves once a link can open its page. During a first launch no tab holds any yet. While an order is being placed, a
 * page further down would take the place of the one that leads on to the payment. While a new account's profile is
 * being completed, it would drop the form and leave the unfinished account signed in.
 */
export function untilPagesCanOpen(
  container: Container & Pick<NavigationContainerRef<ParamListBase>, 'addListener'>,
) {
  const canOpen = () =>
    container.getCurrentRoute()?.name !== 'CheckoutStepTwoScreen' &&
    !isCompletingProfile(container) &&
    openStacks(container).length > 0;

  return new Promise<void>((resolve) => {
    const stop = container.addListener('state', settle);
    function settle() {
      if (!canOpen()) return;
      stop();
      resolve();
    }
    settle();
  });
}
