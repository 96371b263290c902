import { renderUi } from '@test/renderUi';
import { fireEvent, screen } from '@testing-library/react-native';
import { groupFirstAlphabet } from '@/utils/alphabet';
import { FilterAlphabet } from './FilterAlphabet';
import { FilterCheckboxList } from './FilterCheckboxList';
import { FilterPillsSelection } from './FilterPillsSelection';
import { SearchFilter } from './SearchFilter';

const AVA = { _id: 'a', name: 'Ava' };
const BRANDS = [AVA, { _id: 'b', name: 'Bloom' }];
const GROUPS = groupFirstAlphabet(BRANDS, 'name');

test('the caller hears each keyword and letter, and the empty text when one is taken back', () => {
  const heard = jest.fn();
  renderUi(
    <>
      <SearchFilter placeholder="Brand" onChangeKeyword={heard} />
      <FilterAlphabet listedAlphabet={GROUPS} onSelected={heard} />
    </>,
  );
  fireEvent.changeText(screen.getByLabelText('Brand'), 'av');
  fireEvent.press(screen.getByLabelText('Clear'));
  fireEvent.press(screen.getByText('Z'));
  fireEvent.press(screen.getByText('Z'));
  expect(heard.mock.calls.flat()).toEqual(['av', '', 'Z', '']);
});

test("ticks and pills follow the caller's selection, not the presses", async () => {
  const onSelected = jest.fn();
  const filter = (selectedList: string[]) => {
    const shared = { selectedList, idKeyMap: '_id', labelKeyMap: 'name' } as const;
    return (
      <>
        <FilterPillsSelection {...shared} showActiveOnly listData={BRANDS} onPress={onSelected} />
        <FilterCheckboxList {...shared} data={GROUPS} onSelected={onSelected} />
      </>
    );
  };
  const row = () => screen.findByRole('checkbox', { name: 'Ava' });
  renderUi(filter([]));

  fireEvent.press(await row());
  expect(onSelected).toHaveBeenCalledWith(AVA);
  expect(await row()).not.toBeChecked();
  expect(screen.queryByText('AVA')).toBeNull();

  screen.rerender(filter(['a']));
  expect(await row()).toBeChecked();
  expect(screen.getByText('AVA')).toBeOnTheScreen();
});
