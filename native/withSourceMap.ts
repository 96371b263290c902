import { type ConfigPlugin, withXcodeProject } from 'expo/config-plugins';

/** Hermes leaves its debug tables, a fifth of the bundle, out only when it writes a source map. Gradle asks for one by default. */
export const withSourceMap: ConfigPlugin = (config) =>
  withXcodeProject(config, (project) => {
    project.modResults.addBuildProperty(
      'SOURCEMAP_FILE',
      '"$(TARGET_TEMP_DIR)/main.jsbundle.map"',
      'Release',
    );
    return project;
  });
