import { renderUi } from '@test/renderUi';
import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import { watchToasts } from '@test/toasts';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { HeaderUserProfile } from './HeaderUserProfile';

const other = ACCOUNTS.linh;

async function choose(entry: string, { hasProfile = true } = {}) {
  const store = await startApp(ACCOUNTS.sari);
  if (hasProfile) await store.profileStore.otherProfile.getUserProfile(other.user_name);
  renderUi(<HeaderUserProfile />, { store });
  fireEvent.press(screen.getByLabelText('More options'));
  fireEvent.press(await screen.findByText(entry));
  return { store, toasts: watchToasts() };
}

test('a report for another reason needs its text, and survives a refusal', async () => {
  const { toasts } = await choose('Report');
  const submit = await screen.findByRole('button', { name: 'Submit' });
  const pick = (name: RegExp) => fireEvent.press(screen.getByRole('radio', { name }));
  const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Tulis alasan kamu'), text);

  pick(/others/i);
  type('Forgotten');
  pick(/spam/i);
  pick(/others/i);
  expect(submit).toBeDisabled();

  type('Fake account');
  await sandbox.fail('/users/report', { times: 1 });
  fireEvent.press(submit);
  await waitFor(() => expect(toasts()).toEqual(['Failed. Try again later.']));

  fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
  await waitFor(() => expect(toasts()).toContain('REPORT_USER_SUCCESS_MSG'));
  const [, sent] = await sandbox.received('/users/report', 2);
  expect(sent?.body).toEqual({ _id: other._id, type: 'others', others: 'Fake account' });
});

test.each([
  ['accepted', 'BLOCK_USER_SUCCESS_MSG', other._id],
  ['refused', 'Failed. Try again later', ''],
])('a block that is %s', async (verdict, toast, blockedUserId) => {
  const { store, toasts } = await choose('Block');
  if (verdict === 'refused') await sandbox.fail('/users/block');
  fireEvent.press(await screen.findByRole('button', { name: 'Block' }));

  await waitFor(() => expect(toasts()).toEqual([toast]));
  expect(store.authStore.moderation.blockedUserId).toBe(blockedUserId);
  fireEvent.press(screen.getByLabelText('More options'));
  await screen.findByText('Report');
  expect(screen.queryAllByText('Block')).toHaveLength(blockedUserId ? 0 : 1);
});

test('while the profile is not there, a report and a block say that they failed', async () => {
  const { toasts } = await choose('Report', { hasProfile: false });
  fireEvent.press(await screen.findByRole('radio', { name: /spam/i }));
  fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
  await waitFor(() => expect(toasts()).toEqual(['Failed. Try again later.']));

  fireEvent.press(screen.getByLabelText('More options'));
  fireEvent.press(await screen.findByText('Block'));
  fireEvent.press(await screen.findByRole('button', { name: 'Block' }));
  await waitFor(() => expect(toasts()).toContain('Failed. Try again later'));
});
