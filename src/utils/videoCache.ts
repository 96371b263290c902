import { files } from '@/platform/files';
import { addFileToDeleteQueue } from './deleteQueue';
import { serverNow } from './serverTime';

/** 64-bit FNV-1a: enough to tell a phone's few banner videos apart. */
function hashOf(text: string) {
  let hash = 0xcbf29ce484222325n;
  for (let index = 0; index < text.length; index++) {
    hash = BigInt.asUintN(64, (hash ^ BigInt(text.charCodeAt(index))) * 0x100000001b3n);
  }
  return hash.toString(16);
}

function cachePathOf(url: string) {
  const extension = /\.\w{1,5}$/.exec(url.split(/[?#]/)[0] ?? '')?.[0] ?? '';
  return files.cachePath(`video-${hashOf(url)}${extension}`);
}

async function fromCache(url: string, expiry: number) {
  const path = cachePathOf(url);
  if (await files.exists(path)) return files.addressOf(path);
  const address = await files.download(url, path);
  await addFileToDeleteQueue(path, expiry);
  return address;
}

const pending = new Map<string, Promise<string>>();

/** Where to play a video from: its cache file, kept until `expiredAt`, or `url` when the cache cannot serve. */
export async function cachedVideoSource(url: string, expiredAt: string) {
  const expiry = Date.parse(expiredAt);
  if (expiry <= serverNow()) return url;

  // Two cards with the same video share one download; a second would write into the same file.
  const source =
    pending.get(url) ??
    fromCache(url, expiry)
      .catch(() => url)
      .finally(() => pending.delete(url));
  pending.set(url, source);
  return source;
}
