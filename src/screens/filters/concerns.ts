import type { Category } from '@/types/category';
import { concernGroupsOf } from '@/utils/reviewFilters';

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

export function reviewConcerns(department?: Pick<Category, 'name'> | ''): Concerns {
  const { codes, tagsType } = concernGroupsOf(department ? department.name : undefined);
  return { codes, key: `user.${tagsType}.id` };
}
