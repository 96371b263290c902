import { state } from './state';

/** FNV-1a. */
export function hash(text: string) {
  let value = 0x811c9dc5;
  for (let index = 0; index < text.length; index++)
    value = Math.imul(value ^ text.charCodeAt(index), 0x01000193);
  return value >>> 0;
}

/** Dice that always roll the same for one `seed`, so every run holds the same data. */
export function dice(seed: string) {
  let position = hash(seed);
  // Mulberry32.
  const next = () => {
    position = (position + 0x6d2b79f5) | 0;
    let mixed = Math.imul(position ^ (position >>> 15), 1 | position);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  const between = (lowest: number, highest: number) => lowest + Math.floor(next() * (highest - lowest + 1));

  return {
    next,
    between,
    chance: (probability: number) => next() < probability,
    pick: <Item>(items: readonly Item[]) => cycle(items, between(0, items.length - 1)),
    /** Up to `count` different items. */
    some<Item>(items: readonly Item[], count: number) {
      const left = [...items];
      return Array.from({ length: Math.min(count, left.length) }).flatMap(() =>
        left.splice(between(0, left.length - 1), 1),
      );
    },
  };
}

export type Dice = ReturnType<typeof dice>;

/** The item at `index`, going round the list as often as needed. */
export function cycle<Item>(items: readonly Item[], index: number) {
  const item = items[index % items.length];
  if (item === undefined) throw new Error('There is nothing to choose from');
  return item;
}

/** A record id in the back ends' form, 24 hexadecimal digits, that is always the same for one `name`. */
export const idOf = (name: string) =>
  ['a', 'b', 'c'].map((salt) => hash(`${salt}:${name}`).toString(16).padStart(8, '0')).join('');

const created = state(() => 0);

/** An id for a record that a request creates. */
export const newId = () => idOf(`created ${++created.value}`);
