import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ProductCardRail } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { SerifTitle } from '../sections/titles';

/** The home reloads the packs each time it comes to the front. */
export const ValuePackList = observer(() => {
  const packs = useStores().shopStore.shelves.getValuePackResponse;
  if (!packs?.length) return null;
  return (
    <View testID="value-packs">
      <SerifTitle>{t('value pack')}</SerifTitle>
      <ProductCardRail products={packs} />
    </View>
  );
});
