/*
 * Prepares an upload: it stores a record with a key, type and random signature, then answers with
 * the file's plain address and the signed one to send it to.
 */
import { randomUUID } from 'node:crypto';
import { storedFiles } from '../../data/storedFiles';
import { refuse } from '../../kit/answers';
import type { Routes } from '../../kit/call';
import { origin } from '../../kit/origin';

export const routes: Routes = {
  'GET /pre-signed-url': ({ query: { fileName, contentType } }) => {
    // E-gift cards announce their type as plain "jpg".
    if (!fileName || !contentType || !/^(image\/|jpg$)/.test(contentType)) {
      refuse(400, 'INVALID_FILE', 'A file name and a picture type are required');
    }
    // With two files stored, "my photo.jpg" gets the key "3-my_photo.jpg", which needs no escaping
    // in an address.
    const { key, signature } = storedFiles.add({
      key: `${storedFiles.rows.length + 1}-${fileName.replace(/[^\w.-]/g, '_')}`,
      type: contentType,
      signature: randomUUID(),
    });
    const url = `${origin()}/files/${key}`;
    return { url, signedUrl: `${url}?signature=${signature}` };
  },
};
