import { content } from '../../kit/answers';
import type { Routes } from '../../kit/call';
import { resetState } from '../../kit/state';
import { type Fault, faults, isMatch, mishaps, received, releaseHeld } from '../../kit/traffic';
import { settingOverrides } from '../../preview';

export const routes: Routes = {
  'POST /reset': () => {
    releaseHeld();
    resetState();
  },
  'POST /faults': (call) => faults.rows.unshift({ match: '', ...call.body<Fault>() }),
  'POST /faults/clear': () => {
    releaseHeld();
    faults.remove(() => true);
  },
  'POST /release': releaseHeld,
  'POST /settings': (call) => Object.assign(settingOverrides.value, call.body()),
  'GET /requests': ({ query }) => received.where((request) => isMatch(query.match ?? '', request)),
  // A page on the app's origin, from which a test fills the phone's storage before the app starts.
  'GET /blank': () => content('html', ''),
  'GET /mishaps': () => mishaps.rows,
};
