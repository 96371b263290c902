import { useNavigation } from '@react-navigation/native';
import { useHardwareBack } from '@/hooks/useHardwareBack';
import type { ProfileEditParams } from '@/types/routes/profile';
import { completionFlag } from '@/utils/completionFlag';
import { resetToShopHome } from '@/utils/shopHome';
import { isCompletion } from '../completion';

/** Skip and back of the completion form, which lead to where it was asked for. */
export function useLeaveCompletion({ source, screenBack, slug = '', name: title }: ProfileEditParams) {
  const navigation = useNavigation();

  // A category page of the Review tab asks too: the form must close there, and the Profile tab may not be built yet.
  function openProfile() {
    navigation.goBack();
    navigation.navigate('Profile', { screen: 'ProfileScreen' });
  }

  function leave() {
    void completionFlag.lower();
    if (source === 'ReviewScreen') navigation.navigate('ReviewScreen');
    else if (source === 'ProfileScreen') openProfile();
    else if (source !== 'DetailProductMostRelevantReviews') resetToShopHome(navigation);
    else if (screenBack === 'Shop')
      navigation.navigate('ProductDetailScreen', { title, slug }, { pop: true });
    else navigation.navigate('DetailProductReviewScreen', { title, id: slug }, { pop: true });
  }

  useHardwareBack(() => {
    if (isCompletion(source)) leave();
    return isCompletion(source);
  });

  return leave;
}
