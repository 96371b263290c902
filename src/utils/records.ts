export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The value at `path` inside data of unknown shape, such as the payload of a failure. */
export const valueAt = (data: unknown, ...path: string[]): unknown =>
  path.reduce((value, key) => (isRecord(value) ? value[key] : undefined), data);

export function textAt(data: unknown, ...path: string[]) {
  const value = valueAt(data, ...path);
  return typeof value === 'string' ? value : undefined;
}
