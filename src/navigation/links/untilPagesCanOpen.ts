import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

type Container = NavigationContainerRef<ParamListBase>;

export const isPlacingOrder = (container: Container) =>
  container.getCurrentRoute()?.name === 'CheckoutStepTwoScreen';

/** Above the form may lie the entry of a guardian's code. */
const isCompletingProfile = (container: Container) =>
  container.getRootState()?.routes.some(({ name }) => name === 'CompleteProfileScreen');

/**
 * Resolves once a link can open its page. During a first launch no tab holds any yet. While an order is being placed, a
 * page further down would take the place of the one that leads on to the payment. While a new account's profile is
 * being completed, it would drop the form and leave the unfinished account signed in.
 */
export function untilPagesCanOpen(container: Container) {
  const canOpen = () =>
    !isPlacingOrder(container) &&
    !isCompletingProfile(container) &&
    container
      .getRootState()
      ?.routes.some(({ name, state }) => name === 'Root' && state?.routes.some((tab) => tab.state));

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
