import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderUi } from '@test/renderUi';
import { startApp } from '@test/sandbox';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Button } from 'react-native';
import type { RouteParams, ScreenProps } from '@/types/navigation';
import { FilterScreen } from './FilterScreen';
import { EMPTY_REVIEW_FILTER } from './screenState';

const Stack = createNativeStackNavigator<RouteParams>();

const Opener = ({ navigation }: ScreenProps<'ListProductScreen'>) => (
  <Button title="Open" onPress={() => navigation.navigate('FilterScreen', { isShowDisabled: true })} />
);

test.each([
  ['a reset drops the sort before it fetches', ['Reset'], ''],
  [
    'an applied filter whose last choice was taken back ends, and the sort stays',
    ['Rating 4', 'Apply filter'],
    '-name',
  ],
])('%s, and the screen that opened the filter is back', async (_, buttons, sort) => {
  const store = await startApp();
  const { category, categoryProducts } = store.reviewStore;
  await category.getCategoriesDetailData(100, 'detailCategory');
  categoryProducts.setSortParamCategoryData('-name');
  categoryProducts.setFilterParamData({ ...EMPTY_REVIEW_FILTER, review_stats: 4 });
  const { currentRoute } = renderUi(
    <Stack.Navigator>
      <Stack.Screen name="ListProductScreen" component={Opener} />
      <Stack.Screen name="FilterScreen" component={FilterScreen} />
    </Stack.Navigator>,
    { store },
  );

  fireEvent.press(screen.getByText('Open'));
  for (const name of buttons) fireEvent.press(screen.getByRole('button', { name }));

  await waitFor(() => expect(categoryProducts.pager.loaded).toBe(true));
  expect(categoryProducts.pager.query).toMatchObject({ mode: 'search', sort });
  expect(categoryProducts.filterParamData).toBeNull();
  expect(currentRoute()?.name).toBe('ListProductScreen');
});
