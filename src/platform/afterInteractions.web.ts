import type * as Phone from './afterInteractions';

/** Pages open without a transition here, so there is only the opening's own work to wait for. */
export const afterInteractions: typeof Phone.afterInteractions = (task) => {
  const timer = setTimeout(task);
  return () => clearTimeout(timer);
};
