import { Linking } from 'react-native';
import type { IncomingLink } from '@/types/trackers';

type Listener = (link: IncomingLink) => void;

const listeners = new Set<Listener>();

/** An address in the form in which Branch reports a link that is not one of its own. */
export const asPlainLink = (url: string): IncomingLink => ({
  params: { '+clicked_branch_link': false, '+non_branch_link': url },
  uri: url,
});

/** Keeps web addresses and the app's own scheme opening their pages in a build without Branch. */
export const plainLinks = {
  subscribe(listener: Listener) {
    listeners.add(listener);
    const subscription = Linking.addEventListener('url', ({ url }) => listener(asPlainLink(url)));
    Linking.getInitialURL().then(
      (url) => url && listeners.has(listener) && listener(asPlainLink(url)),
      (error) => listener({ error: String(error) }),
    );
    return () => {
      listeners.delete(listener);
      subscription.remove();
    };
  },

  open(url: string) {
    for (const listener of listeners) listener(asPlainLink(url));
  },
};
