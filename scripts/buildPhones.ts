import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';
import { previewLeaks } from './phoneBundle';
import { expo } from './run';

const OUTPUT = 'dist/phones';

// With --example the bundles get the settings of .env.example: they prove the build and reach no back end.
const example = () => ({ ...parseEnv(readFileSync('.env.example', 'utf8')), EXPO_NO_DOTENV: '1' });

const readOutput = (file: string) => readFileSync(join(OUTPUT, file));

function checkBundle(platform: string) {
  const bundle: string = JSON.parse(readOutput('metadata.json').toString()).fileMetadata[platform].bundle;
  const leaks = previewLeaks(JSON.parse(readOutput(`${bundle}.map`).toString()).sources, readOutput(bundle));
  if (leaks.length === 0) return;
  console.error(`The ${platform} bundle holds what only the preview may:\n  ${leaks.join('\n  ')}`);
  process.exitCode = 1;
}

async function buildPhones() {
  // With source maps, as the native release builds make them.
  await expo(
    `export --platform android --platform ios --source-maps --output-dir ${OUTPUT}`,
    process.argv.includes('--example') ? example() : {},
  );
  if (!process.exitCode) ['android', 'ios'].forEach(checkBundle);
}

void buildPhones();
