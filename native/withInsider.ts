import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
  withSettingsGradle,
} from 'expo/config-plugins';

const ADS_PROVIDER = 'com.google.android.gms.ads.MobileAdsInitProvider';

const JCENTER_STAND_IN = `gradle.beforeProject { project ->
  if (project.name == 'react-native-insider') {
    def repositories = project.buildscript.repositories
    repositories.ext.jcenter = { repositories.mavenCentral() }
  }
}`;

function append(file: { contents: string }, lines: string) {
  if (!file.contents.includes(lines)) file.contents += `\n${lines}\n`;
}

// Its manifest does not merge without this placeholder.
const withPartner: ConfigPlugin<string> = (config, partner) =>
  withAppBuildGradle(config, (gradle) => {
    append(gradle.modResults, `android.defaultConfig.manifestPlaceholders.put('partner', '${partner}')`);
    return gradle;
  });

// Its build script calls `jcenter()`, which Gradle 9 no longer has.
const withJcenter: ConfigPlugin = (config) =>
  withSettingsGradle(config, (gradle) => {
    append(gradle.modResults, JCENTER_STAND_IN);
    return gradle;
  });

// It brings in Google's ads library, whose provider stops an app that has no AdMob id at launch.
const withoutAdsProvider: ConfigPlugin = (config) =>
  withAndroidManifest(config, (manifest) => {
    AndroidConfig.Manifest.ensureToolsAvailable(manifest.modResults);
    const application: AndroidConfig.Manifest.ManifestApplication & {
      provider?: { $: Record<string, string> }[];
    } = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    application.provider = [
      ...(application.provider ?? []).filter(({ $ }) => $['android:name'] !== ADS_PROVIDER),
      { $: { 'android:name': ADS_PROVIDER, 'tools:node': 'remove' } },
    ];
    return manifest;
  });

/** Insider ships no config plugin. */
export const withInsider: ConfigPlugin<string> = (config, partner) =>
  withoutAdsProvider(withJcenter(withPartner(config, partner)));
