import type { IncomingLink } from '@/types/trackers';

const fresh = () => ({
  calls: [] as { channel: string; payload: unknown }[],
  /** Makes every call into an SDK throw. */
  broken: false,
  /** The name that signs in to Facebook; null cancels. */
  facebookAccount: null as string | null,
  facebookToken: null as string | null,
  remoteConfig: {} as Record<string, string>,
  /** Product ids by recommendation id. */
  recommendations: {} as Record<string, unknown[]>,
  linkListeners: new Set<(link: IncomingLink) => void>(),
});

/** What the stand-ins of the outside SDKs answer, and what they were given. Each test starts afresh. */
export const sdks = fresh();

export const resetSdks = () => void Object.assign(sdks, fresh());

export function record(channel: string, payload?: unknown) {
  if (sdks.broken) throw new Error(`${channel} is out of order`);
  sdks.calls.push({ channel, payload });
}

/**
 * What went to one channel, oldest first, once the reports already started have run. The channels are
 * "firebase.event", "branch.event", "facebook.event" and the like; "insider.<native method>" holds argument lists.
 */
export async function sentTo(channel: string) {
  // Promises only, so that it also works while timers are faked.
  for (let turn = 0; turn < 50; turn++) await Promise.resolve();
  return sdks.calls.filter((call) => call.channel === channel).map(({ payload }) => payload);
}

/** Delivers a link to the app as Branch would. */
export function receiveLink(link: IncomingLink) {
  for (const listener of sdks.linkListeners) listener(link);
}
