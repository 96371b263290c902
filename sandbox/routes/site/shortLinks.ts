import type { LinkParams } from '@/types/trackers';
import { found, json, redirect } from '../../kit/answers';
import type { Routes } from '../../kit/call';
import { origin } from '../../kit/origin';
import { idOf } from '../../kit/random';
import { state } from '../../kit/state';

const links = state(() => new Map<string, LinkParams>());

const addressOf = (code: string) => `${origin()}/sdk/branch/l/${code}`;

/** Plays the link service. Posting any fields makes a link like one from a campaign or an e-mail. */
export const routes: Routes = {
  'POST /sdk/branch/links': (call) => {
    const fields = call.body();
    const code = idOf(JSON.stringify(fields)).slice(0, 12);
    links.value.set(code, fields);
    return json({ url: addressOf(code) });
  },

  'GET /sdk/branch/links/:code': (call) => json(found(links.value.get(call.param('code')), 'Link')),

  'GET /sdk/branch/l/:code': (call) =>
    redirect(`/?link=${encodeURIComponent(addressOf(call.param('code')))}`),
};
