import { renderUi } from '@test/renderUi';
import { act, screen } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import { Modal } from './Modal';

// One clock for all: the windows count on it never going back.
beforeAll(() => void jest.useFakeTimers());

const Dialogs = ({ shown }: { shown?: 'question' | 'refusal' }) => (
  <>
    {shown === 'question' && (
      <Modal>
        <Text>Publish?</Text>
      </Modal>
    )}
    <Modal visible={shown === 'refusal'}>
      <Text>Refused</Text>
    </Modal>
  </>
);

test('on iOS a window waits until the one before has left', () => {
  renderUi(<Dialogs shown="question" />);
  expect(screen.getByText('Publish?')).toBeOnTheScreen();

  screen.rerender(<Dialogs shown="refusal" />);
  expect(screen.queryByText('Refused') === null).toBe(Platform.OS === 'ios');
  act(() => jest.advanceTimersByTime(400));
  expect(screen.getByText('Refused')).toBeOnTheScreen();

  // One that is no longer wanted when its turn comes is not shown.
  screen.rerender(<Dialogs shown="question" />);
  screen.rerender(<Dialogs />);
  act(() => jest.advanceTimersByTime(400));
  expect(screen.queryByText('Publish?')).toBeNull();

  // The user has set the phone's clock back.
  jest.setSystemTime(Date.now() - 3_600_000);
  screen.rerender(<Dialogs shown="question" />);
  act(() => jest.advanceTimersByTime(400));
  expect(screen.getByText('Publish?')).toBeOnTheScreen();
});

test('on iOS a window waits for the open one, unless it is inside it or urgent', () => {
  const App = ({ shown = '' }) => (
    <>
      <Modal visible={shown.includes('tier')}>
        <Text>New tier</Text>
      </Modal>
      <Modal isUrgent visible={shown.includes('update')}>
        <Text>Update now</Text>
      </Modal>
      <Modal visible={shown.includes('filter')}>
        <Text>Filter</Text>
        <Modal>
          <Text>Brands</Text>
        </Modal>
      </Modal>
    </>
  );
  const texts = () => screen.queryAllByText(/./).map(({ children }) => children[0]);
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const isIos = Platform.OS === 'ios';
  renderUi(<App shown="filter" />);
  pass(400);
  expect(texts()).toEqual(['Filter', 'Brands']);

  screen.rerender(<App shown="filter tier" />);
  pass(400);
  expect(texts()).toEqual(isIos ? ['Filter', 'Brands'] : ['New tier', 'Filter', 'Brands']);
  screen.rerender(<App shown="filter tier update" />);
  expect(texts()).toContain('Update now');

  // The inner one leaves first: iOS would send away only that one.
  screen.rerender(<App shown="tier" />);
  expect(texts()).toEqual([isIos ? 'Filter' : 'New tier']);
  pass(800);
  expect(texts()).toEqual(['New tier']);
});

test('a window stays with its screen when a link opens another over it', () => {
  const { navigation } = renderUi(<Dialogs shown="refusal" />, { routes: ['BagScreen'] });
  const settle = () => act(() => jest.advanceTimersByTime(10_000));
  settle();
  expect(screen.getByText('Refused')).toBeOnTheScreen();
  act(() => navigation.navigate('BagScreen'));
  expect(screen.queryByText('Refused', { includeHiddenElements: true })).toBeNull();
  act(() => navigation.goBack());
  settle();
  expect(screen.getByText('Refused')).toBeOnTheScreen();
});
