import { ACCOUNTS } from '@sandbox/data/accounts';
import { previewLeaks } from './phoneBundle';

const APP = ['/src/App.tsx', '/src/platform/previewNavigation.ts', '/node_modules/x/test/index.js'];

test('finds sandbox code, browser counterparts and demo accounts in a bundle', () => {
  const files = ['/sandbox/settings.ts', '/src/platform/links.web.ts', '/src/platform/sandboxSdk.ts'];
  const { email, password } = ACCOUNTS.linh;

  expect(previewLeaks(APP, Buffer.from('Kivo'))).toEqual([]);
  expect(previewLeaks([...APP, ...files], Buffer.from(`Kivo${password}${email}`))).toEqual([
    ...files,
    password,
    email,
  ]);
  expect(() => previewLeaks(['/elsewhere/src/App.tsx'], Buffer.from(''))).toThrow('cannot be checked');
});
