/** Keeps the first item of each key. */
export function uniqueBy<Item>(items: readonly Item[], keyOf: (item: Item) => unknown) {
  const seen = new Set<unknown>();
  return items.filter((item) => {
    const key = keyOf(item);
    return !seen.has(key) && seen.add(key);
  });
}

/** Groups stand in the order of their first items. */
export function groupBy<Item, Key>(items: readonly Item[], keyOf: (item: Item) => Key) {
  const groups = new Map<Key, [Item, ...Item[]]>();
  for (const item of items) {
    const key = keyOf(item);
    const group = groups.get(key);
    if (group) group.push(item);
    else groups.set(key, [item]);
  }
  return groups;
}

export const removeDuplicateArrayByID = <Item extends { _id?: unknown }>(items: readonly Item[]) =>
  uniqueBy(items, ({ _id }) => _id);

export const removeKeyDuplicatesValue = <Item>(items: readonly Item[], keys: readonly (keyof Item)[]) =>
  uniqueBy(items, (item) => JSON.stringify(keys.map((key) => item[key])));

export const union = <Item>(...lists: (readonly Item[])[]) => [...new Set(lists.flat())];

/** Ascending and in place: pass a copy of a list that a store holds. */
export const sorting = <Item>(items: Item[], key: keyof Item) =>
  items.sort((a, b) => Number(a[key] > b[key]) - Number(a[key] < b[key]));

/** Moves the regular shipping options ahead of all others, in place. */
export const sortArrayWithRegularAndSamedayFirst = <Option extends { type?: string }>(options: Option[]) =>
  options.sort((a, b) => Number(b.type === 'regular') - Number(a.type === 'regular'));

/** False only for a text, list, set, map or record that holds something; numbers and flags are empty. */
export function isEmpty(value: unknown) {
  if (typeof value === 'string') return value === '';
  if (typeof value !== 'object' || value === null) return true;
  if (('length' in value && value.length) || ('size' in value && value.size)) return false;
  return Object.keys(value).length === 0;
}

interface InCity {
  city?: { id?: string | number; name?: string } | null;
}

export const groupStoresByCity = <Store extends InCity>(stores: readonly Store[]) =>
  [...groupBy(stores, ({ city }) => city?.id)].map(([id, group]) => ({
    city_id: id,
    city: group[0].city?.name,
    stores: group,
  }));

/** Appends the item, or drops every item with its key. */
export function toggled<Item>(
  items: readonly Item[],
  item: Item,
  keyOf: (item: Item) => unknown = (same) => same,
) {
  const others = items.filter((held) => keyOf(held) !== keyOf(item));
  return others.length < items.length ? others : [...items, item];
}
