import type { Brand } from '@/types/brand';
import { cycle, idOf } from '../../kit/random';
import { daysAgo } from '../../kit/time';
import { bannerPicture, brandLogo } from '../../pictures/addresses';
import type { Department } from './departments';
import { type OriginCode, originOf } from './origins';
import { slugOf } from './slug';

const SKIN: Department[] = ['Skin Care', 'Bath & Body'];
const COLOUR: Department[] = ['Makeup', 'Beauty Tools'];
const FACE: Department[] = ['Skin Care', 'Makeup'];
const HAIR: Department[] = ['Hair Care', 'Beauty Tools'];
const BODY: Department[] = ['Bath & Body', 'Hair Care', 'Fragrance'];
const SCENT: Department[] = ['Fragrance', 'Bath & Body'];

// Name, origin, the hue of its packaging, how dear it is, what it makes.
const ROWS = [
  ['Lumivra', 'kr', 340, 1.2, FACE],
  ['Sekarwening', 'id', 140, 0.7, SKIN],
  ['Rouge Ondelle', 'fr', 352, 1.6, COLOUR],
  ['Hanbyeori', 'kr', 200, 1.1, SKIN],
  ['Fenn & Willa', 'us', 28, 1.2, HAIR],
  ['Mộc Liên An', 'vn', 100, 0.7, SKIN],
  ['Maison Verlaude', 'fr', 275, 2.2, SCENT],
  ['Yukihada Lab', 'jp', 215, 1.3, SKIN],
  ['7 Petalia', 'id', 320, 0.6, COLOUR],
  ['Tavrine', 'id', 335, 0.8, ['Beauty Tools']],
  ['Arunaya', 'id', 18, 0.7, FACE],
  ['Bloemhaus', 'de', 165, 1.4, SKIN],
  ['Bunga Tirta', 'id', 185, 0.5, BODY],
  ['Cerisette', 'fr', 0, 1.5, COLOUR],
  ['Chamnari', 'th', 45, 0.8, BODY],
  ['Dewloom', 'kr', 175, 1, FACE],
  ['Dermavolk', 'de', 205, 1.5, SKIN],
  ['Elowyn Row', 'us', 300, 1.4, COLOUR],
  ['Glasskind', 'us', 190, 1.3, FACE],
  ['Gió Sen', 'vn', 330, 0.6, BODY],
  ['Haruniwa', 'jp', 345, 1.2, HAIR],
  ['Inkberry Muse', 'us', 255, 1.1, COLOUR],
  ['Jelitara', 'id', 10, 0.6, COLOUR],
  ['Kirameya', 'jp', 50, 1.3, FACE],
  ['Kenanga Loka', 'id', 75, 0.7, SCENT],
  ['Lụa Mây', 'vn', 285, 0.7, FACE],
  ['Mirusoo', 'kr', 120, 0.9, SKIN],
  ['Nuvelle Brume', 'fr', 225, 1.8, SKIN],
  ['Oatmere', 'us', 35, 1, SKIN],
  ['Pelangiku', 'id', 310, 0.5, COLOUR],
  ['Ploysiam', 'th', 325, 0.7, FACE],
  ['Rambuni', 'id', 150, 0.6, HAIR],
  ['Seorinne', 'kr', 260, 1.4, FACE],
  ['Solvaire', 'fr', 40, 1.5, SKIN],
  ['Tsubamine', 'jp', 5, 1.1, BODY],
  ['Ulmenwerk', 'de', 90, 1.3, HAIR],
  ['Velvetine Co.', 'us', 315, 1.3, COLOUR],
  ['Wangsari', 'id', 25, 0.8, SCENT],
  ['Yeonhwari', 'kr', 355, 1, FACE],
  ['Zephyrelle', 'fr', 235, 2, SCENT],
] as const satisfies [string, OriginCode, number, number, Department[]][];

export type BrandName = (typeof ROWS)[number][0];

interface CatalogBrand extends Required<Omit<Brand, 'total_products'>> {
  id: string;
  is_featured: boolean;
  featured_position: number;
  featured_created_at: string;
}

/** A brand with what the data set needs to invent its products. */
export interface Maker {
  brand: CatalogBrand;
  hue: number;
  priceLevel: number;
  departments: readonly Department[];
}

const FEATURED_TEXTS = ['Up to 30% off', 'New collection', 'Free gift', 'Only at Tavrine', 'Best seller'];
const FEATURED_COUNT = 12;

export const MAKERS: Maker[] = ROWS.map(([name, code, hue, priceLevel, departments], index) => {
  const sqlId = 101 + index;
  const _id = idOf(`brand ${sqlId}`);
  const slug = slugOf(sqlId, name);
  const origin = originOf(code);
  const written = name.replace('&', '&amp;');
  const brand = {
    _id,
    id: _id,
    name,
    slug,
    logo: brandLogo(slug),
    mobile_banner: bannerPicture({ title: name, subtitle: `From ${origin.country}`, hue }),
    description:
      `<p><strong>${written}</strong> began in a small workshop in ${origin.country} with one idea: ` +
      'beauty should feel as good as it looks.</p><p>Every formula is developed with dermatologists, ' +
      'tested in a tropical climate and packed in materials that can be recycled in any Tavrine store.</p>',
    ...origin,
    featured_text: cycle(FEATURED_TEXTS, index),
    is_featured: index < FEATURED_COUNT,
    featured_position: index,
    featured_created_at: daysAgo(index + 1),
    my_tavrine_sql_id: sqlId,
    my_kivo_sql_id: sqlId,
  };
  return { brand, hue, priceLevel, departments };
});

export const BRANDS = MAKERS.map(({ brand }) => brand);

export function makerNamed(name: BrandName) {
  const maker = MAKERS.find(({ brand }) => brand.name === name);
  if (!maker) throw new Error(`The catalog has no brand named ${name}`);
  return maker;
}

export const brandNamed = (name: BrandName) => makerNamed(name).brand;

/** By `_id`, slug or numeric id. */
export const findBrand = (key: string | number) =>
  BRANDS.find((brand) => [brand._id, brand.slug, `${brand.my_kivo_sql_id}`].includes(`${key}`));
