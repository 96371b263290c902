/** One build variable: the text the build gave it, and how that text becomes a value. */
export interface Setting<Value> {
  given: string | undefined;
  /** Throws a message that completes "EXPO_PUBLIC_NAME …". */
  parse: (given: string | undefined) => Value;
}

export type SettingValues<Table> = {
  readonly [Name in keyof Table]: Table[Name] extends Setting<infer Value> ? Value : never;
};

const required = (pattern: RegExp, expected: string) => (given: string | undefined) => ({
  given,
  parse(value: string | undefined) {
    if (!value) throw new Error('is missing');
    if (!pattern.test(value)) throw new Error(`must be ${expected}`);
    return value;
  },
});

/** An address that paths are appended to. */
export const baseUrl = required(
  /^https?:\/\/[^\s?#]*[^\s?#/]$/,
  'an http(s) address without a closing slash',
);

/** The address of one page or file. */
export const link = required(/^https?:\/\/\S+$/, 'an http(s) address');

export const email = required(/^[^\s@]+@[^\s@]+\.[^\s@]+$/, 'an e-mail address');

export const text = required(/\S/, 'a text');

/** Empty unless given: the account of an outside service, for one, which stays off without it. */
export const optional = (given: string | undefined, fallback = ''): Setting<string> => ({
  given,
  parse: (value) => value || fallback,
});

/** Texts separated by commas. */
export const list = (given: string | undefined): Setting<string[]> => ({
  given,
  parse: (value) =>
    text(value)
      .parse(value)
      .split(',')
      .map((item) => item.trim()),
});

export const flag = (given: string | undefined, fallback: boolean): Setting<boolean> => ({
  given,
  parse(value) {
    if (!value) return fallback;
    if (value !== 'true' && value !== 'false') throw new Error('must be "true" or "false"');
    return value === 'true';
  },
});

/** Reads every setting, or throws one error that names each missing or malformed variable. */
export function readSettings<Table extends Record<string, Setting<unknown>>>(
  table: Table,
  overrides: Partial<Record<string, string>> = {},
): SettingValues<Table> {
  const problems: string[] = [];
  const values = Object.entries(table).map(([name, setting]) => {
    try {
      return [name, setting.parse(overrides[name] ?? setting.given)];
    } catch (problem) {
      problems.push(`  EXPO_PUBLIC_${name} ${problem instanceof Error ? problem.message : problem}`);
      return [name, undefined];
    }
  });
  if (problems.length > 0) {
    throw new Error(`These settings need attention (see .env.example):\n${problems.join('\n')}`);
  }
  return Object.fromEntries(values);
}
