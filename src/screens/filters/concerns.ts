import type { Category } from '@/types/category';

/** The beauty-profile groups that a department offers, and where their choices are filed. */
export interface Concerns {
  codes: string[];
  key?: 'user.skin_types.id' | 'user.hair_types.id';
}

const skin = (...codes: string[]): Concerns => ({ codes, key: 'user.skin_types.id' });
const hair = (...codes: string[]): Concerns => ({ codes, key: 'user.hair_types.id' });

const NONE: Concerns = { codes: [] };
const SKIN_CARE = skin('jenis-kulit', 'kondisi-kulit');
const HAIR_CARE = hair('kondisi-rambut', 'jenis-rambut', 'warna-rambut');

// First match wins: skin care for men is skin care.
const BY_SLUG: [part: string, Concerns][] = [
  ['skin-care', SKIN_CARE],
  ['hair-care', HAIR_CARE],
  ['bath-and-body', SKIN_CARE],
  ['men', hair(...HAIR_CARE.codes, ...SKIN_CARE.codes)],
  ['makeup', skin('undertone', 'jenis-kulit', 'warna-kulit')],
];

export function shopConcerns(department?: Pick<Category, 'slug'> | '') {
  const slug = department ? (department.slug ?? '').toLowerCase() : '';
  return BY_SLUG.find(([part]) => slug.includes(part))?.[1] ?? NONE;
}

// Without case and blanks: catalogs write both "Make Up" and "Makeup".
const BY_NAME = new Map([
  ['makeup', skin('jenis-kulit', 'undertone', 'warna-kulit')],
  ['skincare', SKIN_CARE],
  ['bath&body', SKIN_CARE],
]);
const ANY_OTHER = hair('kondisi-rambut', 'jenis-rambut');

export const reviewConcerns = (department?: Pick<Category, 'name'> | '') =>
  BY_NAME.get(department ? department.name.toLowerCase().replaceAll(' ', '') : '') ?? ANY_OTHER;
