import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { BelowFold, GridSpinner, ProductGrid, SectionBoundary } from '@/components';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing } from '@/theme';
import { BannerContentShop } from './banners/BannerContentShop';
import { HomeFrame } from './frame/HomeFrame';
import { REVAMP_LOADS } from './frame/homeLoads';
import { ShopHeader } from './frame/ShopHeader';
import { useHome } from './frame/useHome';
import { TAB_BAR_SPACE } from './metrics';
import { HomepageRenderItem } from './sections/HomepageRenderItem';
import { useRevealedSections } from './sections/useRevealedSections';
import { NavigationSection } from './userBlock/NavigationSection';

/** The home that a campaign lays out. Its sections stand above the endless grid, which is the one scroller. */
export const ShopScreen = observer(() => {
  const { banners, homeCampaign, homeProducts } = useStores().shopStore;
  const { pager } = homeProducts;
  const home = useHome(REVAMP_LOADS);
  const { sections, showsProducts, onLayout, onOffset } = useRevealedSections();

  return (
    <HomeFrame
      home={home}
      header={
        <View style={[styles.header, home.scroll.isScrolled && styles.raised]}>
          <ShopHeader />
          <NavigationSection />
        </View>
      }
    >
      <ProductGrid
        pager={showsProducts ? pager : undefined}
        products={showsProducts ? pager.items : []}
        bottomSpace={TAB_BAR_SPACE}
        // The way to try again that stands for the missing slides asks for these too.
        failed={banners.homeBannerCarouselData ? undefined : null}
        refreshControl={home.refreshControl}
        footer={homeCampaign.getHomePageCampaignLoading && <GridSpinner />}
        onScroll={(event) => {
          home.scroll.onScroll(event);
          onOffset(event.nativeEvent.contentOffset.y);
        }}
        header={
          <View style={styles.sections} onLayout={onLayout}>
            {sections.map(({ key, section }) => (
              <SectionBoundary key={key}>
                {section.type === 'banner-content-shop' ? (
                  <BannerContentShop />
                ) : (
                  <BelowFold>
                    <HomepageRenderItem section={section} location={home.location} />
                  </BelowFold>
                )}
              </SectionBoundary>
            ))}
          </View>
        }
      />
    </HomeFrame>
  );
});

const styles = StyleSheet.create({
  header: { zIndex: 1, backgroundColor: Colors.WHITE },
  raised: { boxShadow: `0 4px 6px -2px ${Colors.BLACK_20}` },
  sections: { paddingTop: CustomSpacing(8) },
});
