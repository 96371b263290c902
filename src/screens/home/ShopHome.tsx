import { observer } from 'mobx-react-lite';
import { useStores } from '@/stores/useStores';
import { isHomeRevampOn } from '@/utils/homeRevamp';
import { ShopScreen } from './ShopScreen';
import { ShopScreenV1 } from './ShopScreenV1';

/** The home of the generation that the session's market has. Another market starts afresh. */
export const ShopHome = observer(() => {
  const { country } = useStores().authStore;
  return isHomeRevampOn() ? <ShopScreen key={country} /> : <ShopScreenV1 key={country} />;
});
