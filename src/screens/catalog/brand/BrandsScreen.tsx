import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import {
  GridSpinner,
  InOrder,
  LoadFailure,
  ModalBrandFilterProduct,
  Page,
  ProductGrid,
  type ProductGridHandle,
  Spacer,
} from '@/components';
import { useScrollOffset } from '@/hooks/useScrollOffset';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { isVietnam } from '@/utils/session';
import { EmptyList } from '../lists/EmptyList';
import { useNarrowedList } from '../lists/useNarrowedList';
import { BrandBannerCarousel } from './BrandBannerCarousel';
import { BrandProductsFilterHeader } from './BrandProductsFilterHeader';
import { BrandScreenTabs } from './BrandScreenTabs';
import { type BrandTab, tabNamed } from './brandRules';
import { OpenBrand } from './OpenBrand';
import { BrandHomeTab, BrandPromoTab } from './tabs';
import { useBrand } from './useBrand';

const TAB_CONTENT = {
  home: <BrandHomeTab />,
  products: <Spacer height={CustomSpacing(12)} />,
  promo: <BrandPromoTab />,
};

const NothingFound = ({ onReset }: { onReset?: () => void }) => (
  <EmptyList
    useBoldTitle
    icon={svgIcons.API_ERROR_NOT_FOUND}
    label={t('Sorry dear, no result found')}
    notes={t('We cant find any brand & product matching your filter')}
    buttonLabel={onReset && t('reset filter')}
    buttonLabelStyle={styles.reset}
    onPress={onReset}
  />
);

export const BrandsScreen = observer(({ route: { params } }: ScreenProps<'BrandsScreen'>) => {
  const { authStore } = useStores();
  const { isOpening, brand, hasFailed, retry } = useBrand(params);
  const { slug } = brand;
  const grid = useRef<ProductGridHandle>(null);
  const { scrollY, onScroll } = useScrollOffset();

  const [tab, setTab] = useState(() => tabNamed(params.tab) ?? 'home');

  const hasList = tab !== 'home' && (Boolean(slug) || !hasFailed);
  const list = useNarrowedList(slug ? { 'brand.slug': slug } : null, {
    storefront: { [isVietnam() ? 'is_active_in_tavrine_vn' : 'is_active_in_tavrine']: true },
    isShown: hasList,
  });
  // On a slow line the brand's description comes long before the first block, and alone would pass for the whole page.
  const isAwaited = hasList ? list.productList.brandTabLoading : brand.isBare;

  function handleTab(next: BrandTab) {
    list.productList.triggerBrandTabLoading(next !== 'home' && Boolean(slug));
    grid.current?.scrollToTop();
    scrollY.setValue(0);
    setTab(next);
    list.handleReset();
  }

  function closeSheet() {
    list.discardUnapplied();
    list.sheet.onClose();
  }

  return (
    <Page isOpening={isOpening}>
      <BrandScreenTabs tab={tab} handleTab={handleTab} />
      <ProductGrid
        {...(hasList ? list.grid : { products: [], bottomSpace: list.grid.bottomSpace })}
        loading={isAwaited || (hasList && list.grid.loading)}
        ref={grid}
        bounces={false}
        onScroll={onScroll}
        header={
          <OpenBrand value={brand}>
            <InOrder>
              <BrandBannerCarousel />
              {hasFailed && !hasList ? <LoadFailure onRetry={retry} /> : !isAwaited && TAB_CONTENT[tab]}
            </InOrder>
          </OpenBrand>
        }
        isPinnedBare
        pinned={
          hasList &&
          !isAwaited && <BrandProductsFilterHeader bar={list.bar} pills={list.pills} scrollY={scrollY} />
        }
        empty={hasList && <NothingFound onReset={list.bar.isFilterApplied ? list.handleReset : undefined} />}
        footer={authStore.isBranchLoading && <GridSpinner />}
      />
      <ModalBrandFilterProduct {...list.sheet} onClose={closeSheet} />
    </Page>
  );
});

const styles = StyleSheet.create({
  reset: { textTransform: 'uppercase' },
});
