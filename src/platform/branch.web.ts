import type { IncomingLink, LinkParams } from '@/types/trackers';
import type { branch as PhoneBranch } from './branch';
import { asPlainLink } from './plainLinks';
import { onReceived, previewBridge, recordSent } from './previewBridge';
import { askSandbox } from './sandboxSdk';

const SHORT_LINK = /^https?:\/\/[^/]+\/sdk\/branch\/l\/(\w+)/;

/** "/?link=…" starts the preview as a link starts the app. Reloading the page does not open it again. */
function takeLaunchLink() {
  const address = new URL(location.href);
  const link = address.searchParams.get('link');
  if (link) {
    address.searchParams.delete('link');
    history.replaceState(history.state, '', address);
  }
  return link;
}

async function readLink(uri: string): Promise<IncomingLink> {
  const code = SHORT_LINK.exec(uri)?.[1];
  if (!code) return asPlainLink(uri);
  try {
    const fields = await askSandbox<LinkParams>(`/branch/links/${code}`);
    return { params: { ...fields, '+clicked_branch_link': true, '~referring_link': uri }, uri };
  } catch (error) {
    return { error: String(error), uri };
  }
}

export const branch: typeof PhoneBranch = {
  logEvent: async (event) => recordSent('branch.event', event),

  async createShortLink(request) {
    recordSent('branch.shortLink', request);
    const { feature, channel } = request.linkProperties;
    const { url } = await askSandbox<{ url: string }>('/branch/links', {
      $canonical_identifier: request.canonicalIdentifier,
      '~feature': feature,
      '~channel': channel,
      ...request.controlParams,
    });
    return url;
  },

  subscribe(listener) {
    const deliver = (uri: string) => readLink(uri).then(listener);
    const launchLink = takeLaunchLink();
    if (launchLink) deliver(launchLink);
    return onReceived('link', deliver);
  },

  openURL: (url) => previewBridge.receive('link', url),
};
