export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The value at `path` inside data of unknown shape, such as the payload of a failure. */
export const valueAt = (data: unknown, ...path: string[]): unknown =>
  path.reduce((value, key) => (isRecord(value) ? value[key] : undefined), data);

export function textAt(data: unknown, ...path: string[]) {
  const value = valueAt(data, ...path);
  return typeof value === 'string' ? value : undefined;
}

/**
 * The value at a path such as "categories[0].name". A null, 0, false or empty text on the way is the result;
 * `fallback` replaces only an absent one.
 */
export function get(
  data: unknown,
  path: string | readonly string[] | undefined,
  fallback?: unknown,
): unknown {
  if (!path) return undefined;
  const names = typeof path === 'string' ? path.split(/[.[\]]/).filter(Boolean) : path;
  const found = names.reduce((value, name) => value && Reflect.get(Object(value), name), data);
  return found === undefined ? fallback : found;
}
