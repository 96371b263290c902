import { groupFirstAlphabet } from '@/utils/alphabet';
import { BRANDS } from '../../data/catalog/brands';
import type { Routes } from '../../kit/call';
import { list } from '../../kit/list';

export const routes: Routes = {
  'GET /brands/letter': (call) => {
    const groups = groupFirstAlphabet(list(BRANDS, call, { sort: 'name' }), 'name');
    return Object.fromEntries(groups.map(({ title, data }) => [title, data]));
  },
};
