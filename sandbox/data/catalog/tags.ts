/*
 * Builds the tags that products carry and filters offer, and splits them into hair and skin by the
 * "Rambut" prefix of the name. The two lists share their objects with TAGS, so a tag can be
 * compared by identity.
 */
import { idOf } from '../../kit/random';
import { daysAgo } from '../../kit/time';
import { categoryTile } from '../../pictures/addresses';

// Both markets get the Indonesian names: the app translates them, and tells hair from skin by "rambut".
const NAMES_BY_LEVEL = {
  'Skin/Hair Type': [
    'Kulit Normal',
    'Kulit Kering',
    'Kulit Berminyak',
    'Kulit Kombinasi',
    'Rambut Normal',
    'Rambut Kering',
    'Rambut Berminyak',
  ],
  Concern: ['Jerawat', 'Kulit Kusam', 'Kulit Sensitif', 'Pori Besar', 'Kerutan', 'Komedo', 'Rambut Rontok'],
};

/**
 * The index runs on across both levels, so inserting a name shifts the ids, hues and dates after
 * it. "Jerawat" is at 7: id 508, hue 329.
 */
export const TAGS = Object.entries(NAMES_BY_LEVEL)
  .flatMap(([level_name, names]) => names.map((name) => ({ name, level_name })))
  .map(({ name, level_name }, index) => ({
    _id: idOf(`tag ${name}`),
    name,
    level_name,
    icon: categoryTile(name.startsWith('Rambut') ? 'pump' : 'dropper', (index * 47) % 360),
    my_kivo_sql_id: 501 + index,
    is_filter: true,
    is_active_for_tavrine: true,
    is_show_in_search: level_name === 'Concern',
    created_at: daysAgo(900 - index),
  }));

export type CatalogTag = (typeof TAGS)[number];

/**
 * Goes by name rather than level, so the concern "Rambut Rontok" counts as hair.
 */
export const HAIR_TAGS = TAGS.filter(({ name }) => name.startsWith('Rambut'));
export const SKIN_TAGS = TAGS.filter((tag) => !HAIR_TAGS.includes(tag));

export function tagNamed(name: string) {
  const tag = TAGS.find((candidate) => candidate.name === name);
  if (!tag) throw new Error(`The catalog has no tag named ${name}`);
  return tag;
}
