import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { expo } from './run';

// With --example the bundles get the settings of .env.example: they prove the build and reach no back end.
const example = () => ({ ...parseEnv(readFileSync('.env.example', 'utf8')), EXPO_NO_DOTENV: '1' });

// With source maps, as the native release builds make them.
void expo(
  'export --platform android --platform ios --source-maps --output-dir dist/phones',
  process.argv.includes('--example') ? example() : {},
);
