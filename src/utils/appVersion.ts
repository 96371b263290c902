import type { AppVersion } from '@/types/appVersion';

const numbersOf = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10) || 0);

function isAtLeast(version: string, other: string) {
  const [own, others] = [numbersOf(version), numbersOf(other)];
  for (let place = 0; place < Math.max(own.length, others.length); place++) {
    const difference = (own[place] ?? 0) - (others[place] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return true;
}

/** The record that forces an update of the running version. A record for that very version does. */
export function dueUpdate(records: readonly AppVersion[] | null, runningVersion: string) {
  const record = records?.[0];
  return record?.version && isAtLeast(record.version, runningVersion) ? record : undefined;
}
