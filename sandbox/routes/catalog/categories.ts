/*
 * Serves the category tree, the categories that a product search reaches, single categories and
 * the tags. Both tree answers are cut by `pruned`, one by depth and the other by whether products
 * were found.
 */
import { CATEGORIES, type CatalogCategory, findCategory, ROOT_CATEGORY } from '../../data/catalog/categories';
import { inCatalog } from '../../data/catalog/lookup';
import { findProducts } from '../../data/catalog/search';
import { TAGS } from '../../data/catalog/tags';
import type { Routes } from '../../kit/call';
import { list, paged } from '../../kit/list';

const TREE_DEPTH = 3;

/**
 * Copies the nodes instead of changing the shared tree. A child that fails the test takes its
 * whole subtree with it.
 */
const pruned = (node: CatalogCategory, keeps: (child: CatalogCategory) => boolean): CatalogCategory => ({
  ...node,
  children: node.children.filter(keeps).map((child) => pruned(child, keeps)),
});

export const routes: Routes = {
  'GET /v3/categories/children': (call) => {
    const { name = ROOT_CATEGORY.name, depth = TREE_DEPTH } = call.filter;
    const root = inCatalog(
      CATEGORIES.find((category) => category.name === name),
      'Category',
    );
    // Depth is counted in parents: below a root with none, the default of 3 keeps categories with
    // up to 2 parents.
    return pruned(root, ({ parents }) => parents.length < root.parents.length + Number(depth));
  },

  'GET /v3/categories/distinct/products': (call) => {
    const ids = new Set(findProducts(call).flatMap(({ categories }) => categories.map(({ id }) => id)));
    const hasProducts = ({ _id }: CatalogCategory) => ids.has(_id);
    // A branch survives only if its own id is among the products' categories. Without the flag the
    // answer is a flat page of categories that have no children.
    if (call.filter.is_children) return pruned(ROOT_CATEGORY, hasProducts).children;
    return paged(
      CATEGORIES.filter((category) => hasProducts(category) && category.children.length === 0),
      call,
    );
  },

  'GET /v3/categories/:category': (call) => inCatalog(findCategory(call.param('category')), 'Category'),

  'GET /tags': (call) => list(TAGS, call, { limit: TAGS.length }),
};
