import type { Routes } from '../../kit/call';
import { resetLinks } from '../public/passwordReset';

export const routes: Routes = {
  'GET /reset-links': () => resetLinks.rows,
};
