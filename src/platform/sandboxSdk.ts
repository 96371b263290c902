import { envConfig } from '@/config/envConfig';

/** The sandbox plays the servers of the outside SDKs for their browser counterparts. Phones never load this. */
export async function askSandbox<Answer>(path: string, body?: object): Promise<Answer> {
  const response = await fetch(
    new URL(`/sdk${path}`, envConfig.MS_ANALYTICS_API_URL),
    body && { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) },
  );
  if (!response.ok) throw new Error(`The sandbox answered ${path} with ${response.status}`);
  return response.json();
}
