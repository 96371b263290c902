import type { TroviaProduct, TroviaSettings } from '@/types/trovia';
import { idOf } from '../../kit/random';
import { categoryTile } from '../../pictures/addresses';
import type { Market } from '../accounts';
import { wording } from '../cart/carts';
import { troviaPrice } from '../cart/priceRules';
import { priceText } from '../catalog/prices';
import { buyableProducts, type CatalogProduct, knownProduct } from '../catalog/products';
import { inCategory, mostOrdered } from '../shopfront/picks';
import { PARTNER_CATEGORIES, PARTNER_TAGS, partnerCategoryId } from './partners';

export const catalogueId = (type: string) => idOf(`aurelot ${type}`);

export function catalogueProducts(id: string, market: Market) {
  if (id === catalogueId('exclusive')) {
    const packs = [knownProduct('pack', market), knownProduct('packWithChoice', market)];
    return [...mostOrdered(inCategory(market, 'Makeup'), 11), knownProduct('soldOut', market), ...packs];
  }
  return id === catalogueId('more') ? mostOrdered(buyableProducts(market), 24) : undefined;
}

const rangeText = (values: number[], text: (value: number) => string) =>
  [...new Set([Math.min(...values), Math.max(...values)])].map(text).join(' - ');

export function asTroviaProduct(product: CatalogProduct, id_aurelot: string, market: Market) {
  const money = (amount: number) => priceText(amount, market);
  const combinations = product.combinations.map((variant) => {
    const values = troviaPrice(variant.price);
    return {
      ...variant,
      ...values,
      id_aurelot,
      is_aurelot: true,
      value_amount_formatted: money(values.value_amount),
      value_amount_original_formatted: money(variant.price),
    };
  });
  const points = combinations.map(({ value_point }) => value_point);
  const amounts = combinations.map(({ value_amount }) => value_amount);
  const offered: TroviaProduct = {
    ...product,
    combinations,
    value_point_lowest: Math.min(...points),
    point_range: rangeText(points, String),
    price_after_discount_range: rangeText(amounts, money),
  };
  // The sort keys of the catalogue.
  return { ...offered, value_point: Math.min(...points), value_amount: Math.min(...amounts) };
}

export const troviaSettings = (market: Market): TroviaSettings => ({
  background: { color: '#6B3FA0' },
  menu: {
    categories: PARTNER_CATEGORIES.map((title, index) => ({
      _id: partnerCategoryId(title),
      title,
      icon: categoryTile('card', 200 + index * 60),
    })),
    products: [
      {
        name: 'exclusive_products',
        title: wording(market, 'Produk Eksklusif', 'Sản Phẩm Độc Quyền'),
        background: {
          color: '#F3E9FF',
        },
      },
      { name: 'more_products', title: wording(market, 'Produk Lainnya', 'Sản Phẩm Khác') },
    ],
    tags: PARTNER_TAGS,
  },
});
