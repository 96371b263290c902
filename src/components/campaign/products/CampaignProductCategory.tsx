import { StyleSheet, View } from 'react-native';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import type { CampaignSection, SectionCategory } from '@/types/campaign';
import { ListSpinner } from '../../ListSpinner/ListSpinner';
import { LoadFailure } from '../../placeholders/LoadFailure';
import { ProductCardRail } from '../../product/ProductCardRail';
import { TabBarButton } from '../../TabBarButton/TabBarButton';
import { type CategoryGroup, categoryGroupOf } from '../groups';
import { SeeMoreLabel } from '../SeeMoreLabel';
import { TILE, TileGrid } from './tiles';
import { useCategoryPages } from './useCategoryPages';

interface CampaignProductCategoryProps {
  data: CampaignSection;
  product?: readonly CategoryGroup[] | null;
  slug: string;
  isPromotion?: boolean;
  showLoading?: boolean;
  paddingLeft?: number;
  tab_code?: string;
  is_child?: boolean;
}

const GRID_SIZE = 10;
const LONG_ROW = 15;
const SLIDING_PAGE = 5;

/** A section's categories as tabs, each with a sliding row or a grid of its products. */
export function CampaignProductCategory({
  data,
  product,
  showLoading,
  paddingLeft,
  ...link
}: CampaignProductCategoryProps) {
  const { campaign } = useStores().shopStore;
  const pages = useCategoryPages(({ title, is_slider_product: is_slider }, skip) =>
    campaign.getCampaignProductCategoryData({
      slug: link.slug,
      parent_title: data.title,
      title,
      skip,
      is_slider,
    }),
  );
  const categories = data.product_category ?? [];
  if (categories.length === 0) return null;

  const categoryOf = (key: string) => categories.find(({ title }) => title === key) ?? { title: key };
  const groupOf = (key: string) => categoryGroupOf(product ?? [], data.title, key);

  function open(category: SectionCategory) {
    if (groupOf(category.title)?.is_loaded === false) void pages.load(category);
  }

  function renderScene(key: string) {
    if (!product) return null;
    const category = categoryOf(key);
    const group = groupOf(key);
    const products = group?.product ?? [];
    const spinner = pages.progress[key] === 'loading' ? <ListSpinner size={17} /> : null;
    // An empty row is at its end too, but its first page has yet to come.
    const loadMore = () =>
      group?.is_loaded && group.next ? pages.load(category, group.skip + SLIDING_PAGE) : false;
    const hasLink = category.is_slider_product
      ? (category.products?.length ?? 0) >= LONG_ROW
      : products.length >= GRID_SIZE;

    return (
      <View key={key} role="tabpanel" style={styles.scene}>
        {category.is_slider_product ? (
          <ProductCardRail
            {...TILE}
            products={products}
            onEndReachedThreshold={0.7}
            onEndReached={loadMore}
            ListFooterComponent={spinner}
          />
        ) : (
          <>
            <TileGrid products={products.slice(0, GRID_SIZE)} />
            {spinner}
          </>
        )}
        {products.length === 0 && pages.progress[key] === 'failed' && (
          <LoadFailure onRetry={() => open(category)} />
        )}
        {hasLink && (
          <SeeMoreLabel
            {...link}
            data={data}
            url={data.see_more_url}
            moreData={data.more_info}
            categorySlug={group?.title}
          />
        )}
      </View>
    );
  }

  return (
    <View testID={`section-${data.title}`} style={styles.block}>
      <TabBarButton
        tabs={categories.map(({ title, label }) => ({ key: title, title: (label ?? title).toUpperCase() }))}
        showLoading={showLoading}
        paddingLeft={paddingLeft}
        paddingRight={paddingLeft}
        renderScene={renderScene}
        onChange={(key) => open(categoryOf(key))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: CustomSpacing(16) },
  scene: { marginTop: CustomSpacing(16), marginBottom: CustomSpacing(32) },
});
