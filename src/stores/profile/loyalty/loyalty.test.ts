import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';

const { sari, linh } = ACCOUNTS;

test.each([
  [sari, 'tavrine', 'new_user_level'],
  [linh, 'tavrine_vn', 'new_user_level_vn'],
])("the programme's texts and benefits are asked for by market (%#)", async (account, source, reward) => {
  const { programme } = (await startApp(account)).profileStore;
  await Promise.all([
    programme.frequentlyAskedQuestions(),
    programme.getTermAndConditions(),
    programme.getLustrelBenefit(),
  ]);

  const asked = (await sandbox.requests()).map(({ query }) => query);
  expect(asked.filter(({ filter }) => filter?.includes(`"source":"${source}"`))).toHaveLength(2);
  expect(asked.filter((query) => JSON.stringify(query).includes(reward))).toHaveLength(1);
});

test('a change of tier is announced until it has been seen', async () => {
  await sandbox.command('member', { _id: sari._id, user_level: 'Vantrel Star' });
  const { tier } = (await startApp(sari)).profileStore;
  await Promise.all([tier.getUserRewardLevel(), tier.getLustrelRules()]);
  expect(tier).toMatchObject({
    getUserRewardLevelResponse: [{ is_level_up: true }],
    getLustrelRulesResponse: { next_level: { name: 'Ossidy Star' } },
  });

  await tier.rewardPopupSeen(sari._id, tier.getUserRewardLevelResponse?.[0]?.reward_id ?? '');
  await tier.getUserRewardLevel();
  expect(tier.getUserRewardLevelResponse).toEqual([]);
});

test('a voucher is found by its code, and an unknown code leaves none held', async () => {
  const { tier } = (await startApp(sari)).profileStore;
  await tier.getBenefitVoucherData('FREESHIP');
  expect(tier.voucherResponseData).toMatchObject({ code: 'FREESHIP' });

  expect(await tier.getBenefitVoucherData('../carts')).toEqual({ status: 'fulfilled', data: null });
  expect(tier.voucherResponseData).toBeNull();
});

test('the points history pages by tab, undisturbed by the preview and the reminders', async () => {
  const { points } = (await startApp(sari)).profileStore;
  await points.fetchKivoPointsHistory('activePoint');
  await points.fetchKivoPointsPreview();
  await points.getKivoPointExpiredDate();
  await points.fetchKivoReminderPointsHistory();
  await points.history.loadMore();

  expect(points.kivoPointsResponse).toHaveLength(15);
  expect(points.sectionKivoPoints?.map((entry) => entry.points)).toEqual([25, 125, -40]);
  expect(points.getKivoPointExpiredDateResponse?.map((entry) => entry.points)).toEqual([200, 40, 125]);
  // The warning is for those that expire first: more of them expire within a month.
  expect(points.kivoReminderPointsResponse).toMatchObject([{ points: 200 }]);
});

test('the store list asks for as many stores as were counted, and for none when the count fails', async () => {
  const { storeDirectory } = (await startApp()).profileStore;
  await sandbox.answer('/stores?', [{ name: 'Senopati' }]);
  await sandbox.answer('/stores/count', 71);
  await storeDirectory.getStoresData();
  await sandbox.fail('/stores/count');
  await storeDirectory.getStoresData();

  expect((await sandbox.requests('/stores?')).map(({ query }) => query.limit)).toEqual(['71']);
  expect(storeDirectory).toMatchObject({
    getStoresDataResponse: [{ name: 'Senopati' }],
    getStoresDataError: { status: 500 },
  });
});
