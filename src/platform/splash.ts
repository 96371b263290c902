import * as SplashScreen from 'expo-splash-screen';

export const splash = {
  /** Keeps it up past the first render; call it before the root component mounts. */
  hold: () => void SplashScreen.preventAutoHideAsync().catch(() => undefined),
  hide: () => SplashScreen.hide(),
};
