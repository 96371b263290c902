import { launch, prepareWalk, WALK_TIMEOUT_MS, walk } from '@test/routes/walk';
import { Platform } from 'react-native';

// Between them, the two systems meet each market as a member and as a guest.
const [home, abroad] = Platform.OS === 'ios' ? (['id', 'vn'] as const) : (['vn', 'id'] as const);

test.each([
  ['member', home],
  ['guest', abroad],
] as const)(
  'a phone can draw every route of a %s in %s',
  async (who, market) => {
    const visits = await prepareWalk(who, market);
    const store = await launch();
    expect(await walk(visits, () => store)).toEqual([]);
  },
  WALK_TIMEOUT_MS,
);
