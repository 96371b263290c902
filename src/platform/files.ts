import { File, Paths } from 'expo-file-system';

const fileAt = (path: string) => new File(path.startsWith('/') ? `file://${path}` : path);

// A name taken from an address must not lead out of its folder.
const plainName = (name: string) => name.replace(/[/\\%]|^\.+/g, '_');

async function move(from: string, to: string) {
  const target = fileAt(to);
  await fileAt(from).move(target, { overwrite: true });
  return target.uri;
}

/** The app's own files, each named by its path or its "file://" address. */
export const files = {
  /** The system may empty the cache at any time. */
  cachePath: (name: string) => new File(Paths.cache, plainName(name)).uri,
  documentPath: (name: string) => new File(Paths.document, plainName(name)).uri,

  exists: async (path: string) => fileAt(path).exists,
  readBytes: (path: string) => fileAt(path).bytes(),
  readBase64: (path: string) => fileAt(path).base64(),

  /** A file that is already gone counts as removed. */
  async remove(path: string) {
    const file = fileAt(path);
    if (file.exists) file.delete();
  },

  /** Gives the address to open the file by. Fails on an error status and leaves no half-written file. */
  async download(url: string, path: string) {
    const partial = await File.downloadFileAsync(url, fileAt(`${path}.part`), { idempotent: true });
    return move(partial.uri, path);
  },

  /** Gives the address to open the file by. */
  move,

  /** The address by which a player or a picture opens the file. */
  addressOf: (path: string) => fileAt(path).uri,

  /** In bytes. */
  freeStorage: async () => Paths.availableDiskSpace,
};
