import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins';

/** Insider ships no config plugin, and its manifest does not merge without this placeholder. */
export const withInsiderPartner: ConfigPlugin<string> = (config, partner) =>
  withAppBuildGradle(config, (gradle) => {
    const line = `android.defaultConfig.manifestPlaceholders.put('partner', '${partner}')`;
    if (!gradle.modResults.contents.includes(line)) gradle.modResults.contents += `\n${line}\n`;
    return gradle;
  });
