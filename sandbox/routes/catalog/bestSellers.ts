/*
 * Serves the best-seller campaign, its products by department, a default set of departments and
 * the reviewed best sellers. The departments are the direct children of `ROOT_CATEGORY`.
 */
import { bestSellerCampaign, bestSellingProducts, reviewedBestSellers } from '../../data/catalog/bestSellers';
import { ROOT_CATEGORY } from '../../data/catalog/categories';
import type { Routes } from '../../kit/call';
import { paged } from '../../kit/list';
import { idOf } from '../../kit/random';

export const routes: Routes = {
  'GET /v3/campaigns/best-seller': bestSellerCampaign,

  'GET /v3/campaigns/best-seller/sections/:section/products': (call) => {
    // The department is matched by name, not by id. A missing or unknown name leaves it undefined,
    // and the section in the path is not read.
    const department = ROOT_CATEGORY.children.find(({ name }) => name === call.filter.category);
    return paged(bestSellingProducts(call, department), call);
  },

  'GET /v3/best-seller': () => [
    {
      _id: idOf('default best sellers'),
      id_categories: ROOT_CATEGORY.children.map(({ _id, name }) => ({
        _id,
        name,
        is_active: name !== 'Beauty Tools',
      })),
    },
  ],

  'GET /v3/products/reviews/best-seller': (call) => paged(reviewedBestSellers(call), call),
};
