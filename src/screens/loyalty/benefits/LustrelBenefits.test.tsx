import { renderUi } from '@test/renderUi';
import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import { screen } from '@testing-library/react-native';
import { LustrelBenefits } from './LustrelBenefits';

test('a member of the top tier is not told to rise to it, though the back end names it as her next one', async () => {
  await sandbox.command('member', { _id: ACCOUNTS.sari._id, user_level: 'Ossidy Star' });
  const store = await startApp(ACCOUNTS.sari);
  await store.profileStore.own.refresh(ACCOUNTS.sari.user_name);
  renderUi(<LustrelBenefits />, { store });
  expect(await screen.findAllByRole('button', { name: 'Sampel Gratis' })).toHaveLength(1);
  expect(screen.queryByText(/^Naikkan levelmu/)).toBeNull();
});
