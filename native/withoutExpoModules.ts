import { type ConfigPlugin, withPodfile, withSettingsGradle } from 'expo/config-plugins';

function rewrite(file: { contents: string }, pattern: RegExp, lines: string) {
  if (!pattern.test(file.contents)) throw new Error(`The native template no longer holds ${pattern}`);
  file.contents = file.contents.replace(pattern, lines);
}

/** Expo links its own kind of module whatever `react-native.config.js` says, and starts it with the app. */
export const withoutExpoModules: ConfigPlugin<string[]> = (config, packages) => {
  const list = `[${packages.map((name) => `'${name}'`).join(', ')}]`;

  const forIos = withPodfile(config, (podfile) => {
    rewrite(podfile.modResults, /use_expo_modules!.*/, `use_expo_modules!({ exclude: ${list} })`);
    return podfile;
  });

  return withSettingsGradle(forIos, (gradle) => {
    rewrite(
      gradle.modResults,
      /(expoAutolinking\.exclude = .*\n)?expoAutolinking\.useExpoModules\(\)/,
      `expoAutolinking.exclude = ${list}\nexpoAutolinking.useExpoModules()`,
    );
    return gradle;
  });
};
