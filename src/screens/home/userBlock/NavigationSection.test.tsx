import { renderUi } from '@test/renderUi';
import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import { act, screen } from '@testing-library/react-native';
import { NavigationSection } from './NavigationSection';

test('points that could not be had are not shown as 0', async () => {
  const store = await startApp(ACCOUNTS.sari);
  const { account } = store.profileStore;
  renderUi(<NavigationSection />, { store });
  await sandbox.fail('/user/me', { times: 1 });
  await act(() => account.fetchUserProfileData());
  expect(account.userProfileError).not.toBeNull();
  expect(screen.queryByText('0')).toBeNull();

  await act(() => account.fetchUserProfileData());
  expect(screen.getByText('1.5K')).toBeTruthy();
});
