import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { svgIcons } from '@/assets';
import { envConfig } from '@/config/envConfig';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { isVietnam } from '@/utils/session';
import { HeaderIcon } from './HeaderIcon';

export const BagHeaderIcon = observer(({ colors }: { colors?: string }) => {
  const navigation = useNavigation();
  const { shopStore } = useStores();
  const isRevamped = isVietnam() ? envConfig.ENABLE_HOMEPAGE_REVAMP_VN : envConfig.ENABLE_HOMEPAGE_REVAMP_ID;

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
