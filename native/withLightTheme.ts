import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins';

/** Android's template follows the phone's dark mode, which turns dialogs dark and default text white. */
export const withLightTheme: ConfigPlugin = (config) =>
  withAndroidStyles(config, (styles) => {
    const { name } = AndroidConfig.Styles.getAppThemeGroup();
    const theme = AndroidConfig.Styles.getStyleParent(styles.modResults, { name });
    if (!theme) throw new Error(`The native template no longer holds ${name}`);
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return styles;
  });
