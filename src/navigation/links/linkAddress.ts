import { envConfig } from '@/config/envConfig';
import { isUnder, pageAddress } from '@/utils/address';

// A site's base address may end in a path, which is then no part of its pages' paths.
const OWN_SITES = [envConfig.TAVRINE_WEB_URL, envConfig.TAVRINE_WEB_VN_URL, envConfig.KIVO_WEB_URL];
const UP_TO_HOST = /^(https?:\/\/)?([^@/?\n]*@)?[^:/?\n]*(:\d+)?/i;

// The services encode what they are given, so a value must reach them as plain text.
function decoded(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** The page that an address names, as plain text. */
export const readPage = (url: string) => decoded(pageAddress(url));

/** Takes a web address apart. Any text is accepted. */
export function readAddress(url: string) {
  const site = OWN_SITES.find((base) => isUnder(url, base));
  const [remainder = ''] = (site ? url.slice(site.length) : url.replace(UP_TO_HOST, '')).split('#');
  const [path = '', query = ''] = remainder.replace(/^\//, '').split('?');
  return { url, remainder, path, query, segments: path.split('/').map(decoded) };
}

export type LinkAddress = ReturnType<typeof readAddress>;
