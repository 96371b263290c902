import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ProductGrid } from '@/components';
import type { ScreenProps } from '@/types/navigation';
import { SortBar } from '../lists/SortBar';
import { useProductList } from '../lists/useProductList';

export const ListProductScreen = observer(({ navigation, route }: ScreenProps<'ListProductScreen'>) => {
  const { ID, title, isUseFilter } = route.params;
  const [sort, setSort] = useState('');
  const list = useProductList({ filter: { 'categories.id': ID }, sort });

  function handleSort(key: string) {
    setSort(key);
    list.reload();
  }

  return (
    <ProductGrid
      {...list.grid}
      pinned={
        isUseFilter && (
          <SortBar
            isLoading={list.isLoadingMore}
            updateSort={handleSort}
            openFilter={() =>
              navigation.navigate('FilterScreen', { titleCategories: title, categoryMain: '' })
            }
          />
        )
      }
    />
  );
});
