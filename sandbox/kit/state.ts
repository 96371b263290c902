const resets = new Set<() => void>();

/** A piece of the sandbox's state. It is seeded when first used, and again after a reset. */
export function state<Value>(seed: () => Value) {
  let held: { value: Value } | null = null;
  resets.add(() => {
    held = null;
  });
  return {
    get value() {
      held ??= { value: seed() };
      return held.value;
    },
    set value(value: Value) {
      held = { value };
    },
  };
}

/** State that is a list of records. Routes change the rows in place. */
export function table<Row>(seed: () => Row[] = () => []) {
  const rows = state(seed);
  return {
    get rows() {
      return rows.value;
    },
    find: (matches: (row: Row) => unknown) => rows.value.find(matches),
    where: (matches: (row: Row) => unknown) => rows.value.filter(matches),
    add(row: Row) {
      rows.value.push(row);
      return row;
    },
    remove(matches: (row: Row) => unknown) {
      rows.value = rows.value.filter((row) => !matches(row));
    },
  };
}

export function resetState() {
  for (const reset of resets) reset();
}
