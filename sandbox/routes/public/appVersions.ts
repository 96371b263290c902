import type { Routes } from '../../kit/call';

export const routes: Routes = {
  // No version has to update; a test that wants the prompt answers this request itself.
  'GET /app-versions/:platform': () => [],
};
