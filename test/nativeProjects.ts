/*
 * Runs Expo's prebuild and autolinking on a copy of the project's native inputs and returns the
 * generated files as text for tests to inspect. The work happens in a temporary folder, so the
 * repository's own tree gets no generated projects, and the folder is removed whether the run
 * succeeds or fails.
 */
import { execFile } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseEnv, promisify } from 'node:util';

const ROOT = join(__dirname, '..');

/**
 * Paths relative to the root. The commands run inside the scratch folder, so a file that the app
 * config starts to read from the project has to be added here.
 */
const INPUTS = [
  'app.config.ts',
  'modules',
  'native',
  'package.json',
  'react-native.config.js',
  'src/assets/images/app',
  'src/config',
];

/** Generates both native projects in a scratch folder, from .env.example with `settings` laid over it. */
export async function generateNativeProjects(settings: Record<string, string> = {}) {
  const folder = mkdtempSync(join(tmpdir(), 'kivo-native-'));
  // Later spreads win: the machine's environment, then the example file, then the caller's
  // settings, then the fixed values. A setting named X replaces EXPO_PUBLIC_X, so callers leave
  // the prefix out.
  const env = {
    ...process.env,
    ...parseEnv(readFileSync(join(ROOT, '.env.example'), 'utf8')),
    ...Object.fromEntries(Object.entries(settings).map(([name, value]) => [`EXPO_PUBLIC_${name}`, value])),
    CI: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    KIVO_PREVIEW: '',
  };

  // Starts the script with the Node that runs the tests. A non-zero exit rejects, which makes the
  // whole generation fail.
  async function expo(tool: string, ...args: string[]) {
    const script = join(ROOT, 'node_modules/expo/bin', tool);
    return (await promisify(execFile)(process.execPath, [script, ...args], { cwd: folder, env })).stdout;
  }

  // Without the line breaks and indents between tags, so that a key and its value read as one text.
  const read = (file: string) => readFileSync(join(folder, file), 'utf8').replace(/>\s+</g, '><');

  try {
    for (const input of INPUTS) cpSync(join(ROOT, input), join(folder, input), { recursive: true });
    // A link avoids copying all the packages. The junction type matters on Windows, where it needs
    // no special rights; other systems ignore it.
    symlinkSync(join(ROOT, 'node_modules'), join(folder, 'node_modules'), 'junction');
    // Both files hold the least that still parses, one as JSON and one as a property list.
    writeFileSync(join(folder, 'google-services.json'), '{}');
    writeFileSync(join(folder, 'GoogleService-Info.plist'), '<plist version="1.0"><dict/></plist>');

    // The three commands run side by side. Prebuild's printed output is dropped because its result
    // is the files on disk, so nothing may be read before this await ends.
    const [, libraries, expoModules] = await Promise.all([
      expo('cli', 'prebuild', '--no-install'),
      expo('autolinking', 'react-native-config', '--platform', 'ios', '--json'),
      expo('autolinking', 'resolve', '--platform', 'android', '--json'),
    ]);

    // A file that prebuild did not generate makes read throw, so a result is never partial. Of the
    // libraries only the names are kept, while expoModules stays raw JSON text.
    return {
      libraries: Object.keys(JSON.parse(libraries).dependencies),
      expoModules,
      manifest: read('android/app/src/main/AndroidManifest.xml'),
      styles: read('android/app/src/main/res/values/styles.xml'),
      appGradle: read('android/app/build.gradle'),
      settingsGradle: read('android/settings.gradle'),
      infoPlist: read('ios/Kivo/Info.plist'),
      vietnameseTexts: read('ios/Kivo/Supporting/vi.lproj/InfoPlist.strings'),
      entitlements: read('ios/Kivo/Kivo.entitlements'),
      appDelegate: read('ios/Kivo/AppDelegate.swift'),
      xcodeProject: read('ios/Kivo.xcodeproj/project.pbxproj'),
      podfile: read('ios/Podfile'),
    };
  } finally {
    // Removes the link to node_modules, not the packages behind it.
    rmSync(folder, { recursive: true });
  }
}

export type NativeProjects = Awaited<ReturnType<typeof generateNativeProjects>>;
