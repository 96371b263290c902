/*
 * Keeps files in memory: a File holds just an address, and its contents sit in phone.files under
 * that address. Two File objects with one address therefore see the same contents, and a test can
 * plant or inspect files through the phone.
 */
import axios from 'axios';
import { phone } from './phone';

export const Paths = { cache: 'file:///cache', document: 'file:///documents', availableDiskSpace: 2 ** 30 };

export class File {
  readonly uri: string;

  constructor(...parts: string[]) {
    this.uri = parts.join('/');
  }

  static async downloadFileAsync(url: string, file: File) {
    // This is a real HTTP request. The arraybuffer type yields raw bytes, and proxy: false makes
    // axios ignore proxy settings in the environment.
    const { data } = await axios.get<Buffer>(url, { responseType: 'arraybuffer', proxy: false });
    phone.files.set(file.uri, data);
    return file;
  }

  get exists() {
    return phone.files.has(this.uri);
  }

  async bytes() {
    const bytes = phone.files.get(this.uri);
    if (!bytes) throw new Error('No such file');
    // A copy, so a caller that changes its bytes leaves the stored file alone.
    return Uint8Array.from(bytes);
  }

  async base64() {
    return Buffer.from(await this.bytes()).toString('base64');
  }

  async move(target: File) {
    // Reading comes first, so a missing source throws before the target is touched.
    phone.files.set(target.uri, await this.bytes());
    this.delete();
  }

  delete() {
    if (!phone.files.delete(this.uri)) throw new Error('No such file');
  }
}
