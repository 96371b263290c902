import { useNavigation } from '@react-navigation/native';
import { Header } from '@/components';

function BackToShop() {
  const navigation = useNavigation();
  return <Header onBackPress={() => navigation.navigate('Shop', { screen: 'ShopScreen' })} />;
}

export const renderBackToShop = () => <BackToShop />;
