import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { insiderBrandPageView } from '@/analytics/insiderTracking/browsing';
import { useHeldRecord } from '@/hooks/useHeldRecord';
import { afterInteractions } from '@/platform/afterInteractions';
import { useStores } from '@/stores/useStores';
import type { ScreenProps } from '@/types/navigation';

type Props = ScreenProps<'BrandsScreen'>;

/** Loads the page's brand, also when the page returns to a store that holds another by then. */
export function useBrand({ brand: given, title }: Props['route']['params']) {
  const navigation = useNavigation<Props['navigation']>();
  const store = useStores().shopStore.brand;
  const [isOpening, setOpening] = useState(true);
  const [slug, setSlug] = useState(given.slug);

  async function load() {
    if (!navigation.isFocused()) return;
    const loading = store.initBrandScreenData(given);
    setOpening(false);
    const outcome = await loading;
    if (outcome.status === 'fulfilled' && !outcome.data.slug && given._id && store.holds(given))
      void store.fetchBrandDetailsData(given._id);
  }

  const record = useHeldRecord({
    id: given._id || given.slug || '',
    held: store.brandDetailsData,
    isOwn: () => store.holds(given),
    load: () => afterInteractions(() => void load()),
  });

  const loaded = isOpening ? null : record;
  useEffect(() => {
    if (!loaded) return;
    setSlug((known) => known || loaded.slug);
    if (loaded._id) void store.fetchSpecialPromoData(loaded._id);
  }, [store, loaded]);

  const name = loaded?.name;
  useEffect(() => {
    if (name && !title) navigation.setParams({ title: name });
  }, [navigation, name, title]);

  const reportView = useEffectEvent(() => insiderBrandPageView(given.name));
  useEffect(() => reportView(), []);

  return {
    isOpening,
    slug,
    /** False while the store's blocks are another brand's. */
    isHeld: store.holds(given),
    hasFailed: store.holds(given) && store.brandDetailsError !== null,
  };
}
