import { exec } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { promisify } from 'node:util';
import { OFFLINE, PREVIEW } from '../scripts/run';

/** The production preview, and the same with every screen left empty. */
export type Build = 'app' | 'shell';

export const folderOf = (build: Build) => resolve('dist/bench', build);

const moduleList = (build: Build) => `${folderOf(build)}.modules.json`;

/** The app's files, by the number that each has in the bundle. */
export const moduleFiles = (): string[] => JSON.parse(readFileSync(moduleList('app'), 'utf8'));

/** Its output shows only if it fails. */
export const runQuietly = (command: string, variables: Record<string, string> = {}) =>
  promisify(exec)(command, { env: { ...process.env, ...variables }, maxBuffer: Number.POSITIVE_INFINITY });

export const exportBuild = (build: Build) =>
  runQuietly(`npx expo export --platform web --output-dir dist/bench/${build}`, {
    ...OFFLINE,
    ...PREVIEW,
    EXPO_OVERRIDE_METRO_CONFIG: resolve('bench/shell/metro.config.js'),
    BENCH_BUILD: build,
    BENCH_MODULE_LIST: moduleList(build),
  });
