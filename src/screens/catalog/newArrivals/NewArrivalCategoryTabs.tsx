import { StyleSheet, View } from 'react-native';
import {
  GlobalButton,
  ListSpinner,
  LoadFailure,
  TabBarButton,
  TileGrid,
  useCategoryPages,
} from '@/components';
import { t } from '@/i18n';
import type { NewArrivals } from '@/stores/shop/campaigns/NewArrivals';
import { CATEGORY_PAGE_SIZE } from '@/stores/shop/campaigns/newArrivalEntries';
import { PAGE_MARGIN } from '@/theme';
import { categoryTab, type SectionProps } from './sectionRules';

export function NewArrivalCategoryTabs({
  newArrivals,
  ...props
}: SectionProps & { newArrivals: NewArrivals }) {
  const { item } = props;
  const pages = useCategoryPages(({ title }, skip) =>
    newArrivals.fetchSectionCategoryProduct(item.title, title, CATEGORY_PAGE_SIZE, skip),
  );
  const categories = item.product_category ?? [];
  const categoryOf = (key: string) => categories.find(({ title }) => title === key) ?? { title: key };

  function onChangeTab(key: string) {
    const category = categoryOf(key);
    if (category.products?.length && categoryTab(props, category).products.length === 0)
      void pages.load(category);
  }

  const handleSeeMore = (key: string, lastSkip: number) =>
    void pages.load(categoryOf(key), lastSkip + CATEGORY_PAGE_SIZE);

  function renderScene(key: string) {
    const { products, paging } = categoryTab(props, categoryOf(key));
    const isLoading = pages.progress[key] === 'loading';
    return (
      <View style={styles.scene}>
        <TileGrid products={products} />
        {isLoading && <ListSpinner size={17} />}
        {products.length === 0 && pages.progress[key] === 'failed' && (
          <LoadFailure onRetry={() => onChangeTab(key)} />
        )}
        {!isLoading && paging?.next ? (
          <GlobalButton
            size="large36"
            label={t('See more')}
            buttonStyle={styles.more}
            onPress={() => handleSeeMore(key, paging.query.skip)}
          />
        ) : null}
      </View>
    );
  }

  return (
    <View style={styles.block}>
      <TabBarButton
        tabs={categories.map(({ title, label = '' }) => ({ key: title, title: label.toUpperCase() }))}
        paddingLeft={16}
        paddingRight={16}
        renderScene={renderScene}
        onChange={onChangeTab}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingVertical: PAGE_MARGIN },
  scene: { gap: PAGE_MARGIN, paddingTop: PAGE_MARGIN },
  more: { marginHorizontal: PAGE_MARGIN },
});
