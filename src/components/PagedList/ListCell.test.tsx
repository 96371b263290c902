import { render, screen } from '@testing-library/react-native';
import { ListCell } from './ListCell';

test('a size that is reported late goes to the place that the row has by then', () => {
  const places: number[] = [];
  const cell = (place: number) => <ListCell testID="row" onLayout={() => places.push(place)} />;
  render(cell(4));
  const { onLayout } = screen.getByTestId('row').props;

  screen.rerender(cell(3));
  onLayout();
  expect(places).toEqual([3]);
});
