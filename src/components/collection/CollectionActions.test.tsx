import { renderUi } from '@test/renderUi';
import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';
import { useStores } from '@/stores/useStores';
import { hideToast } from '@/utils/toast';
import { CollectionActions } from './CollectionActions';

const SLOW = { timeout: 10_000 };

const FirstCard = observer(() => {
  const [collection] = useStores().newsfeedStore.userCollections.pager.items;
  return collection ? <CollectionActions collection={collection} /> : null;
});

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }, SLOW));

afterEach(hideToast);

test('a private collection cannot be shared, and deleting asks first', async () => {
  const store = await startApp(ACCOUNTS.sari);
  const { userCollections } = store.newsfeedStore;
  await userCollections.pager.load();
  const id = userCollections.pager.items[0]?._id;
  renderUi(<FirstCard />, { store });

  await press('Collection actions');
  expect(await screen.findByRole('button', { name: 'Share' })).toBeOnTheScreen();
  await press('Make Private');
  await screen.findByText('Collection berhasil diatur menjadi private', {}, SLOW);

  await press('Collection actions');
  await screen.findByRole('button', { name: 'Make Public' });
  expect(screen.queryByRole('button', { name: 'Share' })).toBeNull();
  await press('Delete Collection');
  await screen.findByText('DELETE COLLECTION', {}, SLOW);
  expect(await sandbox.requests('DELETE /api/public')).toEqual([]);
  await press('Delete');
  await waitFor(() => expect(userCollections.pager.items[0]?._id).not.toBe(id), SLOW);
}, 40_000);
