import { readdirSync, readFileSync } from 'node:fs';
import { layerViolations } from './layers';

const violations = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((file) => `src/${file.replaceAll('\\', '/')}`)
  .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
  .flatMap((file) => layerViolations(file, readFileSync(file, 'utf8')));

for (const violation of violations) console.error(violation);
process.exitCode = violations.length > 0 ? 1 : 0;
