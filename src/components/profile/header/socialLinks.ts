import { envConfig } from '@/config/envConfig';
import type { SocialNetwork } from '@/types/profile';
import { encodeSegment, isWebAddress } from '@/utils/address';

const account = (site: string, name: string) => `${site}/${encodeSegment(name)}`;
// Another user typed these, and any other scheme could start a call or open an app.
const webAddress = (text: string) => (isWebAddress(text) ? text : undefined);

const ADDRESSES: Record<SocialNetwork, (text: string) => string | undefined> = {
  instagram: (name) => `${account(envConfig.INSTAGRAM_WEB_URL, name)}/`,
  twitter: (name) => account(envConfig.TWITTER_WEB_URL, name),
  facebook: (name) => account(envConfig.FACEBOOK_WEB_URL, name),
  youtube: webAddress,
  blog: webAddress,
};

export const SOCIAL_NETWORKS: SocialNetwork[] = ['instagram', 'twitter', 'facebook', 'youtube', 'blog'];

/** The page that a profile's entry stands for; none where it may not be opened. */
export function socialAddress(network: SocialNetwork, text: string) {
  return /^\.{1,2}$/.test(text) ? undefined : ADDRESSES[network](text);
}
