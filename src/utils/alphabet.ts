import { groupBy, union } from './lists';

export const listAlphabet = [...'#ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

export const initialOf = (text: string) => (/^\d/.test(text) ? '#' : text.charAt(0).toUpperCase());

/** Whether the name belongs under an index letter; "#" takes all that begin with neither a letter nor a blank. */
export const isUnderLetter = (name: string, letter: string) =>
  letter === '#' ? /^[^a-z ]/i.test(name) : name.toLowerCase().startsWith(letter.toLowerCase());

export interface LetterGroup<Item> {
  title: string;
  data: Item[];
}

/** Groups by the initial of `field`, digits under "#", in order of first appearance. */
export function groupFirstAlphabet<Item>(items: readonly Item[], field: keyof Item): LetterGroup<Item>[];
export function groupFirstAlphabet<Item>(
  items: readonly Item[] | null | undefined,
  field: keyof Item,
): LetterGroup<Item>[] | null | undefined;
export function groupFirstAlphabet<Item>(
  items: readonly Item[] | null | undefined,
  field: keyof Item,
): LetterGroup<Item>[] | null | undefined {
  if (!items) return items;
  const named = items.filter((item) => item[field]);
  return [...groupBy(named, (item) => initialOf(String(item[field])))].map(([title, data]) => ({
    title,
    data,
  }));
}

type Name = string | null | undefined;

const indexLetters = (names: Name[]) =>
  union(
    names.filter((name) => !name || /^[a-z\d]/i.test(name)).map((name) => (name ? initialOf(name) : '#')),
  );

/** The index letters that have at least one brand, by name and by origin. */
export function getAlphabetNotNull(
  brands: readonly { name?: Name; country?: Name }[],
  skipMissingOrigins = false,
) {
  const origins = brands.map(({ country }) => country);
  return {
    brands_name: indexLetters(brands.map(({ name }) => name)),
    brands_origin: indexLetters(skipMissingOrigins ? origins.filter(Boolean) : origins),
  };
}
