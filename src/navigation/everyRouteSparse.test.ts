import { optionalFields } from '@test/routes/optionalFields';
import { launch, prepareWalk, WALK_TIMEOUT_MS, walk } from '@test/routes/walk';
import { sandbox } from '@test/sandbox';

test.each([
  ['records lack their optional fields', 'id', { omit: optionalFields() }],
  ['every list is empty', 'id', { emptyLists: true }],
  ['every list is empty', 'vn', { emptyLists: true }],
] as const)(
  'every route holds when %s in %s',
  async (_, market, thin) => {
    const visits = await prepareWalk('member', market);
    await sandbox.fault({ match: '/api/', thin });
    const store = await launch();
    expect(await walk(visits, () => store)).toEqual([]);
  },
  WALK_TIMEOUT_MS,
);
