import type { Category, CategoryRef } from '@/types/category';
import { idOf } from '../../kit/random';
import { bannerPicture, categoryTile } from '../../pictures/addresses';
import type { Shape } from '../../pictures/shapes';
import { DEPARTMENTS, type VariantSet } from './departments';
import { slugOf } from './slug';
import { tagNamed } from './tags';

export interface CatalogCategory extends Category {
  id: string;
  slug: string;
  logo: string;
  parents: CategoryRef[];
  children: CatalogCategory[];
  my_tavrine_sql_id: number;
  my_kivo_sql_id: number;
  position: number;
  /** The aspects a review rates, such as "is_star_texture". */
  rating_types: string[];
}

/** A category that holds products, with what the data set needs to invent them. */
export interface ProductLine {
  name: string;
  department: string;
  /** From the department down. */
  categories: CategoryRef[];
  aspects: string[];
  shape: Shape;
  variants: VariantSet;
  price: number;
}

interface Look {
  hue: number;
  shape: Shape;
  aspects: string[];
}

const refOf = ({ id, name, slug, my_kivo_sql_id }: CatalogCategory) => ({ id, name, slug, my_kivo_sql_id });

const pathTo = (category: CatalogCategory) => [...category.parents, refOf(category)];

function category(sqlId: number, name: string, { hue, shape, aspects }: Look, parent?: CatalogCategory) {
  const _id = idOf(`category ${sqlId}`);
  const slug = slugOf(sqlId, name);
  const banner = bannerPicture({
    title: name,
    subtitle: 'Picked for you',
    hue,
    shapes: [shape],
    height: 300,
  });
  const node: CatalogCategory = {
    _id,
    id: _id,
    name,
    slug,
    link_rewrite: slug.replace(/^\d+-/, ''),
    logo: categoryTile(shape, hue),
    banner_for_tavrine: banner,
    image_mobile: { url: banner },
    parents: parent ? pathTo(parent) : [],
    children: [],
    my_tavrine_sql_id: sqlId,
    my_kivo_sql_id: sqlId,
    position: sqlId,
    rating_types: aspects.map((aspect) => `is_star_${aspect}`),
  };
  parent?.children.push(node);
  return node;
}

export const ROOT_CATEGORY = category(2, 'Shop By Departments', { hue: 335, shape: 'box', aspects: [] });

export const PRODUCT_LINES: ProductLine[] = [];

for (const [index, [department, { hue, aspects, groups }]] of Object.entries(DEPARTMENTS).entries()) {
  let sqlId = (index + 1) * 100;
  const look = (shape: Shape = 'box') => ({ hue, shape, aspects });
  const top = category(sqlId, department, look(Object.values(groups)[0]?.[0]?.[1]));
  ROOT_CATEGORY.children.push(top);

  for (const [groupName, lines] of Object.entries(groups)) {
    const group = category(++sqlId, groupName, look(lines[0]?.[1]), top);
    for (const [name, shape, variants, price] of lines) {
      const categories = pathTo(category(++sqlId, name, look(shape), group));
      PRODUCT_LINES.push({ name, department, categories, aspects, shape, variants, price });
    }
  }
}

const EGIFT_CATEGORY = category(2341, 'E-Gift Card', {
  hue: 335,
  shape: 'card',
  aspects: ['value_for_money'],
});

export const EGIFT_LINE: ProductLine = {
  name: EGIFT_CATEGORY.name,
  department: EGIFT_CATEGORY.name,
  categories: pathTo(EGIFT_CATEGORY),
  aspects: ['value_for_money'],
  shape: 'card',
  variants: 'none',
  price: 100_000,
};

/** A promotion's landing category: it has no products of its own and shows those of its tags. */
export const PROMO_CATEGORY: CatalogCategory = {
  ...category(2400, 'Promo Glow Week', { hue: 45, shape: 'dropper', aspects: [] }),
  product_tags: [{ my_kivo_sql_id: tagNamed('Kulit Kusam').my_kivo_sql_id }],
};

const withDescendants = (node: CatalogCategory): CatalogCategory[] => [
  node,
  ...node.children.flatMap(withDescendants),
];

export const CATEGORIES = [...withDescendants(ROOT_CATEGORY), EGIFT_CATEGORY, PROMO_CATEGORY];

/** By `_id`, slug or numeric id. */
export const findCategory = (key: string | number) =>
  CATEGORIES.find((node) => [node._id, node.slug, `${node.my_tavrine_sql_id}`].includes(`${key}`));

function named<Item extends { name: string }>(items: Item[], name: string) {
  const found = items.find((item) => item.name === name);
  if (!found) throw new Error(`The catalog has no category named ${name}`);
  return found;
}

export const categoryNamed = (name: string) => named(CATEGORIES, name);

export const lineNamed = (name: string) => named(PRODUCT_LINES, name);
