import { spawn } from 'node:child_process';
import { once } from 'node:events';

/** Runs a command line in view of the user; resolves to whether it succeeded. */
export async function run(command: string, variables: Record<string, string | undefined> = {}) {
  const child = spawn(command, { stdio: 'inherit', shell: true, env: { ...process.env, ...variables } });
  const [status] = await once(child, 'exit');
  return status === 0;
}

export const OFFLINE = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

export async function expo(command: string, variables: Record<string, string | undefined> = {}) {
  const succeeded = await run(`npx expo ${command}`, { ...OFFLINE, ...variables });
  process.exitCode = succeeded ? 0 : 1;
}

/** The preview takes its settings from the sandbox, never from `.env`. */
export const PREVIEW = { KIVO_PREVIEW: '1', EXPO_NO_DOTENV: '1' };
