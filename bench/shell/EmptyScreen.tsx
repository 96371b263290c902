import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { Text, View } from 'react-native';

const LINKS = ['ProductDetailScreen', 'ShopCategoryScreen', 'BagScreen', 'MyOrderScreen'];

/** Every screen of the shell: its route's name and, on the home, a link to each route that is timed. */
export function EmptyScreen() {
  const navigation = useNavigation();
  const { name } = useRoute();

  return (
    <View>
      <Text testID="route-name">{name}</Text>
      {name === 'ShopScreen' &&
        LINKS.map((link) => (
          <Text key={link} role="link" onPress={() => navigation.dispatch(CommonActions.navigate(link, {}))}>
            {link}
          </Text>
        ))}
    </View>
  );
}
