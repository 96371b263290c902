import type { CollectionProducts, NewCollection } from '@/types/collection';
import { presentProducts } from '../../data/catalog/presentation';
import { findProduct } from '../../data/catalog/products';
import {
  collections,
  presentCollection,
  productsIn,
  visibleCollections,
} from '../../data/community/collections';
import { reviewsBy } from '../../data/community/reviews';
import { presentReview } from '../../data/community/reviewViews';
import { found, refuse } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';
import { list, matching, paged } from '../../kit/list';
import { newId } from '../../kit/random';
import { now } from '../../kit/time';

const SHORTEST_TEXT = 4;
const MOST_FEATURED = 3;

const listed = (call: Call) => visibleCollections(call.viewer).map(presentCollection);

const owned = ({ member }: Call) => collections.where(({ memberId }) => memberId === member._id);

const named = (call: Call, among = owned(call)) =>
  found(
    among.find(({ _id }) => _id === call.param('id')),
    'Collection',
  );

const text = (value = '') =>
  value.length >= SHORTEST_TEXT
    ? value
    : refuse(400, 'MISSING_PARAMETER', 'The title or description is too short');

const productIdsOf = (call: Call) =>
  (call.body<NewCollection>().products ?? []).map(
    ({ id }) => found(findProduct(call.market, id), 'Product').id,
  );

function allowFeatured(count: number) {
  if (count > MOST_FEATURED) refuse(400, 'MAX_FEATURED', 'At most three collections can be featured');
}

export const routes: Routes = {
  'GET /collections': (call) => list(listed(call), call, { sort: '-created_at', limit: 10 }),

  'GET /collections/count': (call) => matching(listed(call), call.filter).length,

  'POST /collections': (call) => {
    const { title, description, cover, is_private = false } = call.body<NewCollection>();
    const collection = collections.add({
      _id: newId(),
      newsfeed_id: newId(),
      market: call.market,
      memberId: call.member._id,
      title: text(title),
      description: text(description),
      cover: cover ?? { media_type: 'image', url: '' },
      is_private,
      is_featured: false,
      productIds: [...new Set(productIdsOf(call))],
      created_at: now(),
    });
    return presentCollection(collection);
  },

  'PUT /collection/:id': (call) => {
    const collection = named(call);
    const { title, description, cover, is_private } = { ...collection, ...call.body<NewCollection>() };
    Object.assign(collection, { title: text(title), description: text(description), cover, is_private });
    return presentCollection(collection);
  },

  'DELETE /collection/:id': (call) => {
    const collection = named(call);
    collections.remove((row) => row === collection);
  },

  'PUT /collection/:id/featured': (call) => {
    const collection = named(call);
    const { is_featured = false } = call.body<NewCollection>();
    if (is_featured) allowFeatured(owned(call).filter((row) => row.is_featured || row === collection).length);
    collection.is_featured = is_featured;
    return { is_featured };
  },

  'POST /collection/featured/bulk': (call) => {
    const ids = (call.body<{ collections: { _id: string }[] }>().collections ?? []).map(({ _id }) => _id);
    allowFeatured(ids.length);
    for (const collection of owned(call)) collection.is_featured = ids.includes(collection._id);
    return owned(call)
      .filter(({ is_featured }) => is_featured)
      .map(presentCollection);
  },

  'GET /collection/:id/products': (call): CollectionProducts => {
    const collection = named(call, visibleCollections(call.viewer));
    const reviews = reviewsBy({ _id: collection.memberId, market: collection.market });
    const products = presentProducts(paged(productsIn(collection), call), call).map((product) => {
      const review = reviews.find(({ productId }) => productId === product.id);
      return { ...product, reviews: review && presentReview(review, call) };
    });
    return { _id: collection._id, total_products: collection.productIds.length, products };
  },

  'PUT /collection/:id/products': (call) => {
    const collection = named(call);
    const fresh = productIdsOf(call).filter((id) => !collection.productIds.includes(id));
    if (fresh.length === 0) refuse(400, 'ALREADY_EXISTS', 'Product already exists in collection');
    collection.productIds.unshift(...fresh);
    return presentCollection(collection);
  },

  'DELETE /collection/:id/product/:productId': (call) => {
    const collection = named(call);
    collection.productIds = collection.productIds.filter((id) => `${id}` !== call.param('productId'));
  },
};
