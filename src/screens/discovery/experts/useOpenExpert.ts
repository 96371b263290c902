import { useNavigation } from '@react-navigation/native';
import { useStores } from '@/stores/useStores';
import type { ExpertUser } from '@/types/communityUser';
import { profileParams } from '../profileParams';

export function useOpenExpert() {
  const navigation = useNavigation();
  const { authStore } = useStores();

  return (expert: ExpertUser) => {
    if (expert.user_name && expert.user_name === authStore.user?.user_name)
      navigation.navigate('Profile', { screen: 'ProfileScreen' });
    else navigation.navigate('UserProfileScreen', profileParams(expert, expert.id));
  };
}
