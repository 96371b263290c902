import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useHeldRecord } from '@/hooks/useHeldRecord';
import { useRemoval } from '@/hooks/useRemoval';
import { afterInteractions } from '@/platform/afterInteractions';
import { useStores } from '@/stores/useStores';
import type { ScreenProps } from '@/types/navigation';

type Navigation = ScreenProps<'CampaignScreen' | 'CampaignPromotionScreen'>['navigation'];

/** The page's own campaign, once loaded. It names the page, or turns it into the not-found page. */
export function useCampaignPage(slug: string, isPromotion: boolean) {
  const navigation = useNavigation<Navigation>();
  const { shopStore, authStore, profileStore } = useStores();
  const store = shopStore.campaign;
  const type = isPromotion ? 'campaignv1' : 'campaignv2';

  async function load() {
    if (!slug || !navigation.isFocused()) return;
    store.setCampaignSlug(slug, type);
    const loading = store.getCampaignData({ slug, isPromotion });
    const userName = authStore.authenticated && authStore.user?.user_name;
    if (userName) void profileStore.own.getProfileUserData(userName);

    const outcome = await loading;
    // A page that is covered by now tries again when it returns.
    if (outcome.status === 'ignored' || !navigation.isFocused()) return;
    const page = outcome.status === 'fulfilled' ? outcome.data?.page : null;
    if (!page || page.sections?.length === 0) navigation.replace('NotFound404Screen');
  }

  const campaign = useHeldRecord({
    id: slug,
    held: store.getCampaignResponse,
    isOwn: () => store.savedSlug === slug && store.campaignType === type,
    load: isPromotion ? () => afterInteractions(() => void load()) : load,
  });

  const title = campaign?.name;
  useEffect(() => {
    if (title) navigation.setParams({ title });
  }, [title, navigation]);

  useRemoval(() => store.resetCampaignData());

  return campaign;
}
