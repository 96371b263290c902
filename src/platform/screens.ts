import { enableScreens } from 'react-native-screens';

/** Already so on phones. In a browser it takes the screens that are not in front out of view. */
export const setUpScreens = (): void => enableScreens();
