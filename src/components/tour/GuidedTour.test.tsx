import { renderUi } from '@test/renderUi';
import { fireEvent, screen } from '@testing-library/react-native';
import { ToolTipTour } from '@/screens/home/overlays/ToolTipTour';
import { shownOnce } from '@/utils/shownOnce';
import { GuidedTour } from './GuidedTour';
import { useTour } from './useTour';

const place = { x: 0, y: 700, width: 90, height: 90 };
const STEPS = [
  { name: 'gone', anchor: { current: null } },
  { name: 'two', anchor: place },
  { name: 'three', anchor: place },
];

function Home() {
  const { isDue, finish } = useTour(shownOnce.homeTour);
  if (!isDue) return null;
  return (
    <GuidedTour
      steps={STEPS}
      onStop={finish}
      renderTooltip={(step) => <ToolTipTour {...step} login addedAction="LOGIN NOW" tourData={{}} />}
    />
  );
}

test('a tour passes a step without its anchor, and its last action ends it for good', async () => {
  const { currentRoute } = renderUi(<Home />, { routes: ['LoginScreen'] });
  fireEvent.press(await screen.findByText('NEXT'));
  expect(screen.queryByText('SKIP')).toBeNull();
  fireEvent.press(screen.getByText('NEXT'));
  fireEvent.press(screen.getByText('LOGIN NOW'));

  expect(currentRoute()?.name).toBe('LoginScreen');
  expect(await shownOnce.homeTour.wasShown()).toBe(true);
});
