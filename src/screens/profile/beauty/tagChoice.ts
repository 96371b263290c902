import type { BeautyTagGroup, ChosenTagGroup } from '@/types/beauty';

const SEVERAL_CHOICES = new Set<unknown>(['jenis-kulit', 'kondisi-kulit', 'kondisi-rambut']);

export const allowsSeveral = ({ code }: BeautyTagGroup) => SEVERAL_CHOICES.has(code);

/** The tag takes the place of its group's choice. */
export const chooseOnly = (chosen: readonly string[], { subtags = [] }: BeautyTagGroup, id: string) => [
  ...chosen.filter((held) => !subtags.some(({ _id }) => _id === held)),
  id,
];

export const chosenGroups = (
  catalogue: readonly BeautyTagGroup[],
  chosen: readonly string[],
): ChosenTagGroup[] =>
  catalogue.map(({ code = '', type, subtags = [] }) => ({
    name: code,
    type,
    subtags: subtags
      .filter(({ _id }) => chosen.includes(_id))
      .map(({ _id, name, image }) => ({ _id, name, image })),
  }));

/** The title of a saved group, from its code. */
export const nameFormat = (slug: string) =>
  slug
    .split(slug.includes('-') ? '-' : '_')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
