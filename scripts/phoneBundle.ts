import { ACCOUNTS, SPECIAL_ACCOUNTS } from '../sandbox/data/accounts';

// Source maps name each file by its path from the project's root.
const PREVIEW_ONLY =
  /^\/?((sandbox|test|e2e)\/|src\/(.*\.(web|test)\.tsx?$|platform\/(sandboxSdk|preview(Bridge|Download|Notice|Permissions))\.))/;

const DEMO_SECRETS = new Set(
  Object.values({ ...ACCOUNTS, ...SPECIAL_ACCOUNTS }).flatMap(({ email, password }) => [email, password]),
);

/** What a phone's bundle holds that belongs to the preview: source files, and demo accounts among its texts. */
export function previewLeaks(sources: string[], bytecode: Buffer) {
  if (!sources.some((source) => /^\/?src\/App\.tsx$/.test(source))) {
    throw new Error('The source map does not list src/App.tsx, so its paths cannot be checked');
  }
  return [
    ...sources.filter((source) => PREVIEW_ONLY.test(source)),
    ...[...DEMO_SECRETS].filter((secret) => bytecode.includes(secret)),
  ];
}
