import { expect } from '@playwright/test';
import type { SandboxControl } from '@sandbox/SandboxControl';

/** The list queries that the matching addresses have received, oldest first. */
export async function queries(sandbox: SandboxControl, match: string) {
  return (await sandbox.requests(match)).map(({ query: { filter = '{}', sort, skip, limit } }) => ({
    filter: JSON.parse(filter),
    sort,
    skip: Number(skip),
    limit: Number(limit),
  }));
}

export const lastQuery = (sandbox: SandboxControl, match: string) =>
  expect.poll(async () => (await queries(sandbox, match)).at(-1));

export const skips = async (sandbox: SandboxControl, match: string) =>
  (await sandbox.requests(match)).map(({ query }) => Number(query.skip));
