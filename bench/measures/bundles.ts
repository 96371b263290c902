/*
 * Builds the phone bundles afresh and gives one row for each platform, with the bundle's size
 * against a budget of 12 MB. The build must end first, because the bundle paths are read from its
 * metadata.
 */
import { readFileSync, statSync } from 'node:fs';
import { runQuietly } from '../builds';
import { megabytes, type Row } from '../report';

const PLATFORMS = { android: 'Android', ios: 'iOS' };

export async function bundles(): Promise<Row[]> {
  await runQuietly('npm run build:phones -- --example');
  const { fileMetadata } = JSON.parse(readFileSync('dist/phones/metadata.json', 'utf8'));

  return Object.entries(PLATFORMS).map(([platform, name]) => {
    const { size } = statSync(`dist/phones/${fileMetadata[platform].bundle}`);
    const detail = `${size.toLocaleString('en')} bytes`;
    return { measure: `Hermes bundle, ${name}`, value: megabytes(size), budget: 12, unit: ' MB', detail };
  });
}
