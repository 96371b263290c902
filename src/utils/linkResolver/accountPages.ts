import { CommonActions } from '@react-navigation/native';
import type { Opener } from './linkTarget';

export const openPasswordReset: Opener = ({ navigation, data }) => {
  const { key, token, userId } = data ?? {};
  if (!key || !token) return navigation.navigate('NotFound404Screen');
  navigation.navigate('SetNewPasswordScreen', {
    title: 'Set New Password',
    detail: { key, token, userId, isEmail: true },
  });
};

export const openOwnProfile: Opener = ({ navigation, data }) =>
  navigation.navigate('Profile', {
    screen: data?.isGuest ? 'LoginScreen' : 'ProfileScreen',
    params: { is_deep_link: true, screen_name: 'ProfileScreen', name: 'Profile' },
    pop: true,
  });

/** Builds the whole way there, so that going back passes Trovia and the profile. */
export const openMyRewards: Opener = ({ navigation }) => {
  const routes = [{ name: 'ProfileScreen' }, { name: 'KivoTroviaScreen' }, { name: 'MyRewardsScreen' }];
  navigation.dispatch(
    CommonActions.reset({ index: 0, routes: [{ name: 'Profile', state: { index: 2, routes } }] }),
  );
};
