import { fireEvent, render, screen } from '@testing-library/react-native';
import { Pill } from '../Pill/Pill';
import { TabBar } from './TabBar';

test('a screen reader reaches the chosen tab’s page only, and hears which pill is on', () => {
  const tabs = [
    { key: 'brand', title: 'Brand' },
    { key: 'offers', title: 'Offers' },
  ];
  render(
    <TabBar
      tabs={tabs}
      renderScene={({ route }) => <Pill selected label={`Filter of ${route.key}`} onPress={jest.fn()} />}
    />,
  );
  const reached = () => screen.getByRole('button', { selected: true });

  expect(reached()).toHaveTextContent('Filter of brand');
  fireEvent.press(screen.getByRole('tab', { name: 'Offers', selected: false }));
  expect(reached()).toHaveTextContent('Filter of offers');
});
