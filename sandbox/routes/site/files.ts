/*
 * Takes in the files announced through the pre-signed address and hands them out again. The record
 * must exist before the upload, which only fills in its bytes.
 */
import { buffer } from 'node:stream/consumers';
import { storedFiles } from '../../data/storedFiles';
import { content, found, refuse } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';

const fileOf = (call: Call) => storedFiles.find(({ key }) => key === call.param('key'));

export const routes: Routes = {
  // Like a real file store, it keeps the body as it came, whatever its "Content-Encoding" says.
  'PUT /files/:key': async (call) => {
    const file = fileOf(call);
    // The signature in the query is the authorisation here, so a session token beside it is
    // refused.
    if (call.token) refuse(400, 'INVALID_ARGUMENT', 'Only one way of authorising is allowed');
    // The Content-Type must equal the announced type exactly.
    if (!file || file.signature !== call.query.signature || file.type !== call.request.get('Content-Type')) {
      refuse(403, 'SIGNATURE_DOES_NOT_MATCH', 'The signature does not match the request');
    }
    file.bytes = await buffer(call.request);
  },

  'GET /files/:key': (call) => {
    // A record without bytes, one still waiting for its upload, is answered as not found too.
    const { type, bytes } = found(fileOf(call), 'File');
    return content(type === 'jpg' ? 'image/jpeg' : type, found(bytes, 'File'));
  },
};
