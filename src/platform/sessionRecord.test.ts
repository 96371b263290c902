import * as SecureStore from 'expo-secure-store';
import type { SessionRecord } from '@/types/session';
import { loadSessionRecord, saveSessionRecord } from './sessionRecord';

const session = (name: string): SessionRecord => ({
  token: 'token',
  user: { _id: '1', name },
  authenticated: true,
  country: 'Vietnam',
  language: 'vn',
  ssoToken: null,
});

test('a record far larger than one keychain entry round-trips, and a read waits for the write', async () => {
  const large = session('Nguyễn 💄'.repeat(2000));
  void saveSessionRecord(session('earlier'));
  void saveSessionRecord(large);
  expect(await loadSessionRecord()).toEqual(large);
});

test('a write that breaks off leaves the earlier record whole', async () => {
  await saveSessionRecord(session('earlier'));
  jest.mocked(SecureStore.setItemAsync).mockRejectedValueOnce(new Error('Keychain is locked'));
  await expect(saveSessionRecord(session('x'.repeat(5000)))).rejects.toThrow();
  expect(await loadSessionRecord()).toEqual(session('earlier'));
});

test.each(['{"token":', '"text"'])('the unreadable record %s counts as none', async (stored) => {
  await SecureStore.setItemAsync('user', 'a:1');
  await SecureStore.setItemAsync('user.a.0', stored);
  expect(await loadSessionRecord()).toBeNull();
});
