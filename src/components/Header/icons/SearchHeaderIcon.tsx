import { useNavigation, useRoute } from '@react-navigation/native';
import { PARSE_CURRENT_ROUTE } from '@/analytics/analyticsHelpers/routes';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors } from '@/theme';
import { textAt } from '@/utils/records';
import { HeaderIcon } from './HeaderIcon';

export function SearchHeaderIcon({ isReview }: { isReview?: boolean }) {
  const navigation = useNavigation();
  const { name, params } = useRoute();
  const { shopStore } = useStores();

  function openSearch() {
    shopStore.updateSourceRoute(PARSE_CURRENT_ROUTE(navigation.getState()?.routes));
    if (isReview) navigation.navigate('NonCommerceSearchScreen');
    else navigation.navigate('GlobalSearchScreen', { name, title: textAt(params, 'title') || name });
  }

  return (
    <HeaderIcon label={t('Search')} icon={svgIcons.SEARCH_ICON} fill={Colors.BLACK} onPress={openSearch} />
  );
}
