import { observer } from 'mobx-react-lite';
import { type ReactNode, useDeferredValue, useEffect } from 'react';
import { View } from 'react-native';
import { ProductCardRail } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { isVietnam } from '@/utils/session';
import { byStatedType } from '../sections/titleContent';
import { BlockTitle, SerifTitle } from '../sections/titles';

export const RecentlyView = observer(({ title }: { title?: ReactNode }) => {
  const { authStore, shopStore } = useStores();
  // The list changes just as a product page opens over the home, and that page comes first.
  const products = useDeferredValue(shopStore.viewed.getRecentlyViewedProductResponse);
  if (!authStore.authenticated || !products?.length) return null;
  return (
    <View>
      {title ?? <SerifTitle>{t('Recently Viewed').toLowerCase()}</SerifTitle>}
      <ProductCardRail products={products} />
    </View>
  );
});

/** The same row on the campaign-built home, which gives it its title and leaves the loading to it. */
export const RecentlyViewSection = observer(({ isComponentLoaded }: { isComponentLoaded: boolean }) => {
  const { authStore, profileStore, shopStore } = useStores();
  const { homeCampaign, viewed } = shopStore;
  const needsLoad = authStore.authenticated && !isComponentLoaded;
  const hasProducts = Boolean(viewed.getRecentlyViewedProductResponse?.length);

  useEffect(() => {
    if (needsLoad) void viewed.getRecentlyViewedProductData();
  }, [needsLoad, viewed]);

  useEffect(() => {
    if (hasProducts) homeCampaign.setLoadedHomepageComponents('recently-view');
  }, [hasProducts, homeCampaign]);

  const record = byStatedType(homeCampaign.recentlyViewedData?.homepage_recently_viewed?.[0]);
  const isPlain = isVietnam() && record.header_type !== 'none';

  return (
    <RecentlyView
      title={
        <BlockTitle
          size="large"
          record={record}
          firstName={profileStore.own.getProfileResponse?.first_name}
          defaultHTML={t(isPlain ? 'Recently Viewed' : 'HOMEPAGE_RECENTY_VIEWED_DEFAULT_TITLE')}
        />
      }
    />
  );
});
