import { useNavigation } from '@react-navigation/native';
import { renderUi } from '@test/renderUi';
import { act } from '@testing-library/react-native';
import type { Navigation } from '@/types/navigation';
import { useHeldRecord } from './useHeldRecord';

test('a screen never shows another’s record, and reloads only when it returns to one', () => {
  const load = jest.fn();
  const seen: { own?: string | null; navigation?: Navigation } = {};
  function Page({ held }: { held: string }) {
    seen.navigation = useNavigation();
    seen.own = useHeldRecord({ id: 'serum', held, isOwn: (slug) => slug === 'serum', load });
    return null;
  }
  const { rerender } = renderUi(<Page held="serum" />, { routes: ['BagScreen'] });
  const visit = (held: string) => {
    act(() => seen.navigation?.navigate('BagScreen'));
    rerender(<Page held={held} />);
    act(() => seen.navigation?.goBack());
  };

  visit('serum');
  expect([seen.own, load.mock.calls.length]).toEqual(['serum', 1]);
  visit('toner');
  expect([seen.own, load.mock.calls.length]).toEqual([null, 2]);
});
