import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { textAt } from '@/utils/records';

/**
 * Names the page once its title is known, for the header and for a search inside the page. A return to it with `pop`
 * replaces its parameters, and may take the title away: it is then put back.
 */
export function usePageTitle(title: string | undefined) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const shown = textAt(useRoute().params, 'title');
  useEffect(() => {
    // New parameters redraw every navigator and header, so a title that stands already is left alone.
    if (title && title !== shown) navigation.setParams({ title });
  }, [title, shown, navigation]);
}
