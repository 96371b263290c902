/*
 * Expands a compact table of rows into tag groups with ids, codes and pictures, and derives from
 * them the groups that a member has saved. tagGroups turns each row into a group and savedGroups
 * narrows the result to one type, leaving the choice of tags to a callback. anyBeauty and
 * anyInterests supply callbacks that draw tags with the dice they are given. Nothing is kept
 * between calls, so each call builds new group objects.
 */
import type { BeautyTagGroup } from '@/types/beauty';
import { type Dice, idOf } from '../../kit/random';
import { categoryTile, swatchPicture } from '../../pictures/addresses';
import type { Shape } from '../../pictures/shapes';

/**
 * The tags stand in one string that is later split at a comma followed by a space. A comma without
 * the space would join two tags into one, and a tag can't contain that pair itself.
 */
type Row = [name: string, vietnameseName: string, shape: Shape, tags: string];

// Both markets get the Indonesian names.
const ROWS: Record<'beauty-profile' | 'beauty-interest', Row[]> = {
  'beauty-profile': [
    [
      'Jenis Kulit',
      'Loại da',
      'dropper',
      'Kulit Normal, Kulit Kering, Kulit Berminyak, Kulit Kombinasi, Kulit Sensitif',
    ],
    ['Kondisi Kulit', 'Tình trạng da', 'jar', 'Jerawat, Kulit Kusam, Pori Besar, Kerutan, Komedo'],
    ['Warna Kulit', 'Màu da', 'compact', 'Light, Medium Light, Medium, Medium Dark, Dark'],
    ['Undertone', 'Sắc tố da', 'palette', 'Cool, Neutral, Warm'],
    ['Bentuk Wajah', 'Khuôn mặt', 'brush', 'Oval, Bulat, Hati, Persegi'],
    ['Jenis Rambut', 'Loại tóc', 'pump', 'Lurus, Bergelombang, Keriting'],
    [
      'Kondisi Rambut',
      'Tình trạng tóc',
      'bottle',
      'Rambut Normal, Rambut Kering, Rambut Berminyak, Rambut Rontok',
    ],
    ['Warna Rambut', 'Màu tóc', 'tube', 'Hitam, Cokelat, Pirang, Merah'],
    ['Panjang Rambut', 'Độ dài tóc', 'spray', 'Pendek, Sebahu, Panjang'],
  ],
  'beauty-interest': [
    ['Beauty', 'Làm đẹp', 'lipstick', 'Skincare, Makeup, Hair Care, Body Care, Fragrance, Nail Art'],
    ['Lifestyle', 'Phong cách sống', 'perfume', 'Fashion, Travel, Wellness, Food, Parenting'],
  ],
};

/** Tags that name a colour are pictured by it. */
const COLOURS: Record<string, string> = {
  Light: 'fbe3d0',
  'Medium Light': 'f0c8a4',
  Medium: 'd9a577',
  'Medium Dark': 'b27a4e',
  Dark: '7d4f32',
  Cool: 'f2c4c8',
  Neutral: 'ebc7ae',
  Warm: 'efc38a',
  Hitam: '262024',
  Cokelat: '6b4129',
  Pirang: 'e2bd72',
  Merah: 'a63d28',
};

/**
 * A tag found in COLOURS gets a plain swatch, and shape and hue are then ignored. Other tags share
 * the shape of their group and differ by hue. The lookup is by exact name, so a renamed skin tone
 * falls back to the tile unless its key is renamed too.
 */
function tagPicture(tag: string, shape: Shape, hue: number) {
  const colour = COLOURS[tag];
  return colour ? swatchPicture(colour) : categoryTile(shape, hue);
}

/**
 * Groups and tags use different joiners: "Jenis Kulit" becomes "jenis-kulit", while "Medium Light"
 * becomes "medium_light".
 */
const codeOf = (name: string, joiner: string) => name.toLowerCase().replaceAll(' ', joiner);

/**
 * my_sql_id restarts at 1 for each type, so it identifies a group only together with its type. The
 * hue moves 70 degrees per group and 35 per tag, wrapped at 360: "Bergelombang" has index 5 and
 * place 1, so 350 + 35 = 385 becomes 25.
 */
export const tagGroups = () =>
  Object.entries(ROWS).flatMap(([type, rows]) =>
    rows.map(([name, name_vn, shape, tags], index) => ({
      _id: idOf(`tag group ${name}`),
      my_sql_id: index + 1,
      name,
      name_vn,
      code: codeOf(name, '-'),
      type,
      subtags: tags.split(', ').map((tag, place) => ({
        _id: idOf(`beauty tag ${tag}`),
        name: tag,
        code: codeOf(tag, '_'),
        image: tagPicture(tag, shape, (index * 70 + place * 35) % 360),
      })),
    })),
  );

/** The groups of a type as a member has saved them: named by their code, with the chosen tags only. */
export function savedGroups(
  type: keyof typeof ROWS,
  choose: (group: BeautyTagGroup) => BeautyTagGroup['subtags'],
) {
  // The type filter runs before the callback, so choose sees only groups of the wanted type, in
  // table order. A group for which it returns nothing or an empty list is dropped.
  return tagGroups()
    .filter((group) => group.type === type)
    .map(
      (group): BeautyTagGroup => ({
        _id: group._id,
        name: group.code,
        name_vn: group.name_vn,
        type,
        subtags: choose(group),
      }),
    )
    .filter(({ subtags }) => subtags?.length);
}

/**
 * The roll is used once per group in table order, so moving rows can change what a member gets.
 */
export const anyBeauty = (roll: Dice) =>
  savedGroups('beauty-profile', ({ subtags = [] }) => roll.some(subtags, 1));

export const anyInterests = (roll: Dice) =>
  savedGroups('beauty-interest', ({ subtags = [] }) => roll.some(subtags, 2));
