import { renderUi } from '@test/renderUi';
import { fireEvent, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { IconHelpfullReview } from './IconHelpfullReview';

test('sends a guest to sign in and keeps the count', () => {
  const onPress = jest.fn();
  const { currentRoute } = renderUi(<IconHelpfullReview id="a" totalLike={3} onPress={onPress} />, {
    routes: ['LoginScreen'],
  });
  fireEvent.press(screen.getByText('Helpful (3)'));
  expect(currentRoute()).toMatchObject({ name: 'LoginScreen', params: { sendGoBack: true } });
  expect(screen.getByText('Helpful (3)', { includeHiddenElements: true })).toBeOnTheScreen();
  expect(onPress).not.toHaveBeenCalled();
});

test("shows a member's press at once, takes it back when it fails, and follows refreshed data", async () => {
  const props = { id: 'a', onPress: async () => ({ status: 'ignored' }) as const };
  const { store } = renderUi(<IconHelpfullReview {...props} totalLike={3} />);
  runInAction(() => {
    store.authStore.authenticated = true;
  });
  fireEvent.press(screen.getByRole('button'));
  expect(screen.getByRole('button', { name: 'Helpful (4)', selected: true })).toBeOnTheScreen();
  expect(await screen.findByRole('button', { name: 'Helpful (3)', selected: false })).toBeOnTheScreen();

  screen.rerender(<IconHelpfullReview {...props} isLiked totalLike={4} />);
  screen.rerender(<IconHelpfullReview {...props} isLiked={false} totalLike={0} />);
  expect(screen.getByRole('button', { name: 'Helpful', selected: false })).toBeOnTheScreen();
});
