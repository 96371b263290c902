import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { insiderVisitListingPage } from '@/analytics/insiderTracking/browsing';
import { Image, Text } from '@/components';
import { useFirstShow } from '@/hooks/useFirstShow';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { Category } from '@/types/category';
import type { ScreenProps } from '@/types/navigation';
import type { CategoryLevel } from '@/types/routes/catalog';
import { PendingPage } from '../Page';
import { DepartmentPane } from './DepartmentPane';

export const ExpByCategoriesScreen = observer(
  ({ navigation, route }: ScreenProps<'ExpByCategoriesScreen'>) => {
    const { reviewStore, shopStore } = useStores();
    const { categories } = reviewStore;
    const { shelves } = shopStore;
    const [selectedIndex, setSelectedIndex] = useState(0);
    const isReview = route.params?.source === 'ReviewScreen';

    const side = isReview
      ? {
          tree: categories.getCategoriesListResponse,
          error: categories.getCatalogDataError,
          load: () => categories.getCatalogData(),
        }
      : {
          tree: shelves.getCatalogCategoriesResponse,
          error: shelves.getCatalogCategoriesError,
          load: () => shelves.getCatalogCategoriesData(),
        };

    useFirstShow(side.load);
    if (!side.tree) return <PendingPage failed={side.error !== null} onRetry={side.load} />;

    const departments = side.tree.children ?? [];
    const selected = departments[selectedIndex];

    function open(department: Category, node: Category, type: CategoryLevel, group?: Category) {
      const { name: title, slug } = node;
      if (isReview) {
        categories.setParamsCategory({
          title,
          type,
          id: node.my_tavrine_sql_id,
          discoverType: department.name,
        });
        navigation.navigate('CategoriesScreen', { title, categoryMain: department, slug });
      } else {
        navigation.navigate('ShopCategoryScreen', { listCat: departments, ID: node._id, title, type, slug });
      }
      insiderVisitListingPage({ parent: department.name, type, title, headerTitle: group?.name });
    }

    return (
      <View style={styles.panes}>
        <ScrollView role="tablist" showsVerticalScrollIndicator={false} style={styles.departments}>
          {departments.map(({ _id, name, logo }, index) => (
            <Pressable
              key={_id}
              role="tab"
              aria-selected={index === selectedIndex}
              style={[styles.department, index === selectedIndex && styles.selected]}
              onPress={() => setSelectedIndex(index)}
            >
              <Image source={{ uri: logo }} resizeMode="cover" style={styles.logo} />
              <Text type="brandLabel" style={Layout.flex}>
                {name.toUpperCase()}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
        <View style={Layout.flex}>
          {selected && (
            <DepartmentPane
              key={selected._id}
              department={selected}
              isReview={isReview}
              onOpen={(...entry) => open(selected, ...entry)}
            />
          )}
        </View>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  panes: { flex: 1, flexDirection: 'row', backgroundColor: Colors.WHITE },
  departments: { flex: 1, backgroundColor: Colors.ROSIE_100 },
  department: {
    ...Layout.flexRowCenter,
    gap: CustomSpacing(12),
    padding: CustomSpacing(16),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.NEUTRAL_300,
  },
  selected: { backgroundColor: Colors.WHITE },
  logo: { width: 32, height: 32, borderRadius: 16 },
});
