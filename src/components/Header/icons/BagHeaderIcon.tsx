import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { isHomeRevampOn } from '@/utils/homeRevamp';
import { HeaderIcon } from './HeaderIcon';

export const BagHeaderIcon = observer(({ colors }: { colors?: string }) => {
  const navigation = useNavigation();
  const { shopStore } = useStores();
  const isRevamped = isHomeRevampOn();

  return (
    <HeaderIcon
      label={t('Shopping bag')}
      icon={isRevamped ? svgIcons.BAG_ICON : svgIcons.BAG_V1_ICON}
      fill={colors}
      count={shopStore.counters.getCounterCartResponse}
      onPress={() => navigation.navigate('BagScreen')}
    />
  );
});
