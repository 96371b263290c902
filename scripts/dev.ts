import { launchSandbox } from '@sandbox/launch';
import { sandboxVariables } from '@sandbox/settings';
import { expo, PREVIEW } from './run';

async function dev() {
  const sandbox = await launchSandbox(process.env.PORT || '4400');
  console.log(`The back ends run at ${sandbox.origin}, which itself shows the last build.`);
  await expo('start --web', { ...PREVIEW, ...sandboxVariables(sandbox.origin), PORT: undefined });
  sandbox.stop();
}

dev().catch(() => process.exit(1));
