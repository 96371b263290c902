import type { TagsType } from '@/components/reviewFilters/list/reviewChoices';

interface ConcernGroups {
  codes: string[];
  tagsType: TagsType;
}

const SKIN: ConcernGroups = { codes: ['jenis-kulit', 'kondisi-kulit'], tagsType: 'skin_types' };
const HAIR: ConcernGroups = { codes: ['kondisi-rambut', 'jenis-rambut'], tagsType: 'hair_types' };

const BY_CATEGORY = new Map<string | undefined, ConcernGroups>([
  ['makeup', { codes: ['jenis-kulit', 'undertone', 'warna-kulit'], tagsType: 'skin_types' }],
  ['skincare', SKIN],
  ['bath&body', SKIN],
]);

/** The concerns that a product's reviews can be filtered by. Unlike `getBeautyTags`, it falls back to hair. */
export const concernGroupsOf = (categoryName?: string) =>
  BY_CATEGORY.get(categoryName?.toLowerCase().replace(/\s/g, '')) ?? HAIR;
