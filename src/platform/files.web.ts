import type { files as PhoneFiles } from './files';
import { previewBridge } from './previewBridge';

// Downloads last as long as the page: each path stands for the address of a blob.
const downloads = new Map<string, string>();

const addressOf = (path: string) => downloads.get(path) ?? path;

async function read(path: string) {
  const address = addressOf(path);
  if (!/^(blob|data):/.test(address)) throw new Error('No such file');
  return new Uint8Array(await (await fetch(address)).arrayBuffer());
}

export const files: typeof PhoneFiles = {
  cachePath: (name) => `cache/${name}`,
  documentPath: (name) => `documents/${name}`,

  exists: (path) =>
    read(path).then(
      () => true,
      () => false,
    ),
  readBytes: read,
  readBase64: async (path) =>
    btoa(Array.from(await read(path), (byte) => String.fromCharCode(byte)).join('')),

  async remove(path) {
    URL.revokeObjectURL(addressOf(path));
    downloads.delete(path);
  },

  async download(url, path) {
    const answer = await fetch(url);
    if (!answer.ok) throw new Error(`The download answered ${answer.status}`);
    downloads.set(path, URL.createObjectURL(await answer.blob()));
    return addressOf(path);
  },

  async move(from, to) {
    downloads.set(to, addressOf(from));
    downloads.delete(from);
    return addressOf(to);
  },

  addressOf,

  async freeStorage() {
    const { quota = Number.POSITIVE_INFINITY, usage = 0 } = (await navigator.storage?.estimate()) ?? {};
    return previewBridge.answers.freeStorage ?? quota - usage;
  },
};
