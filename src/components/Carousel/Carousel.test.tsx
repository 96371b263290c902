import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { Carousel } from './Carousel';

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test("advances by itself, waits out a card's own duration, wraps, and holds while paused", () => {
  jest.useFakeTimers();
  const scrolls = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation();
  const offsets = () => scrolls.mock.calls.map(([{ offset }]) => offset);
  const banners = (paused?: boolean) => (
    <Carousel data={[{}, { duration: 8 }]} cardWidth={300} paused={paused} renderItem={() => null} />
  );
  render(banners());

  wait(4000);
  expect(offsets()).toEqual([300]);

  fireEvent.scroll(screen.getByTestId('carousel'), {
    nativeEvent: {
      contentOffset: { x: 300, y: 0 },
      contentSize: { width: 600, height: 100 },
      layoutMeasurement: { width: 300, height: 100 },
    },
  });
  wait(7999);
  expect(offsets()).toEqual([300]);
  wait(1);
  expect(offsets()).toEqual([300, 0]);

  screen.rerender(banners(true));
  wait(20_000);
  expect(offsets()).toEqual([300, 0]);
});
