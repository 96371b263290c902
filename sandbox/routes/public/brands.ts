import { groupFirstAlphabet } from '@/utils/alphabet';
import { BRANDS } from '../../data/catalog/brands';
import { productsOf } from '../../data/catalog/products';
import type { Routes } from '../../kit/call';
import { list } from '../../kit/list';

export const routes: Routes = {
  'GET /brands': (call) => {
    // An id that came from a link is a text.
    const id = call.filter.my_kivo_sql_id;
    const brands = BRANDS.map((brand) => ({
      ...brand,
      total_products: productsOf(call.market).filter((product) => product.brand._id === brand._id).length,
    }));
    return list(brands, call, id === undefined ? {} : { filter: { my_kivo_sql_id: Number(id) } });
  },

  'GET /brands/letter': (call) => {
    const groups = groupFirstAlphabet(list(BRANDS, call, { sort: 'name' }), 'name');
    return Object.fromEntries(groups.map(({ title, data }) => [title, data]));
  },
};
