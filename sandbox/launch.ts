import { fork } from 'node:child_process';
import { join } from 'node:path';

/** Starts a sandbox in a process of its own, by default on a free port and serving `dist/web`. */
export function launchSandbox(port = '0', build = '') {
  const child = fork(join(__dirname, 'main.ts'), {
    cwd: join(__dirname, '..'),
    execArgv: ['--import', 'tsx'],
    env: { ...process.env, PORT: port, PREVIEW_BUILD: build },
  });
  return new Promise<{ origin: string; stop: () => void }>((resolve, reject) => {
    child.once('message', (origin) => resolve({ origin: String(origin), stop: () => child.kill() }));
    child.once('exit', () => reject(new Error('The sandbox did not start')));
  });
}
