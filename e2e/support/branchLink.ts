import type { SandboxControl } from '@sandbox/SandboxControl';

/** A short link that carries these fields, as a shared one does. */
export async function branchLink({ origin }: SandboxControl, fields: object): Promise<string> {
  const answer = await fetch(`${origin}/sdk/branch/links`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(fields),
  });
  return (await answer.json()).url;
}
