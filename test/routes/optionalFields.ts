import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const TYPES = join(__dirname, '..', '..', 'src', 'types');

/** The field names that are optional in every record type that has them. */
export function optionalFields() {
  const source = readdirSync(TYPES)
    .filter((file) => file.endsWith('.ts'))
    .map((file) => readFileSync(join(TYPES, file), 'utf8'))
    .join('\n');
  const names = (declaration: RegExp) => new Set([...source.matchAll(declaration)].map(([name]) => name));
  const required = names(/\w+(?=: )/g);
  return [...names(/\w+(?=\?: )/g)].filter((name) => !required.has(name));
}
