const { require: requireTypeScript } = require('tsx/cjs/api');

/** Each Jest worker gets a sandbox of its own. */
module.exports = async ({ maxWorkers }) => {
  const { launchSandbox } = requireTypeScript('../sandbox/launch.ts', __filename);
  globalThis.sandboxes = await Promise.all(Array.from({ length: maxWorkers }, () => launchSandbox()));
  process.env.SANDBOX_ORIGINS = globalThis.sandboxes.map(({ origin }) => origin).join(' ');
};
