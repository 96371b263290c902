import { phone } from '@test/native/phone';
import { ACCOUNTS, SPECIAL_ACCOUNTS, sandbox, signIn, startApp } from '@test/sandbox';
import { watchToasts } from '@test/toasts';
import { when } from 'mobx';
import { withPhoneCode } from './phoneCode';

const { sari, linh, dewi } = ACCOUNTS;
const PHOTO = { name: '', filename: 'a.jpg', filepath: 'file:///picked/a.jpg', filetype: 'image/jpeg' };

async function start() {
  phone.files.set(PHOTO.filepath, Uint8Array.of(1, 2, 3));
  const root = await startApp(sari);
  await root.profileStore.own.getProfileUserData('sari');
  return { root, ...root.profileStore, toasts: watchToasts() };
}

test.each([
  [{ phone_no: '812', phone_no_e164: '+62812' }, '+62'],
  [{ phone_no: '0912', phone_no_e164: '+84912' }, '+84'],
  [{ phone_no: '812', phone_no_e164: '+62812', phone_code: '+65' }, '+65'],
  [{ phone_no: '777', phone_no_e164: '+62812' }, undefined],
  [{ phone_no: '812' }, undefined],
])('the calling code of %j is %s', (fields, code) => {
  expect(withPhoneCode({ _id: 'a', ...fields }).phone_code).toBe(code);
});

describe('loading', () => {
  test('a record with an id is adopted without a request and outranks a load on its way', async () => {
    const { own } = await start();
    await sandbox.hold('/profile');
    const late = own.refresh('sari');
    await sandbox.received('/profile', 2);

    await own.getProfileUserData({ _id: 'x', user_name: 'adopted' });
    await sandbox.release();
    await late;

    expect(own).toMatchObject({
      userName: 'adopted',
      getProfileLoading: false,
      getProfileResponse: { _id: 'x' },
    });
    expect(await sandbox.requests('/profile')).toHaveLength(2);
  });

  test('a missing user name marks the profile as not completed until the next load', async () => {
    const { own } = await start();
    await own.getProfileUserData({});
    expect(own).toMatchObject({ profileNotCompleted: true, getProfileResponse: { user_name: 'sari' } });

    await own.refresh('sari');
    expect(own.profileNotCompleted).toBe(false);
  });

  test('a change of country reloads the profile for the new market', async () => {
    const { authStore, profileStore } = await startApp(linh);
    await authStore.setCountry('ID');
    await when(() => profileStore.own.userName === 'linh');

    expect(profileStore.own.getProfileResponse).toMatchObject({ locale: 'vi', phone_code: '+84' });
    const [request] = await sandbox.requests('/profile');
    expect(request?.headers['vel-platform']).not.toContain('vn');
  });

  test.each([
    [{ _id: 'u' }, { status: 'fulfilled', data: { user_name: 'ayu' } }],
    [null, { status: 'rejected' }],
  ])("another user's page is never left waiting by the answer %j", async (answer, outcome) => {
    const { otherProfile } = await start();
    await sandbox.answer('GET /profile', answer);
    expect(await otherProfile.getUserProfile('ayu')).toMatchObject(outcome);
  });

  test("another user's profile is held apart and reloads quietly without leaving the screen", async () => {
    const { own, otherProfile } = await start();
    await otherProfile.getUserProfile('ayupratiwi');
    const reload = otherProfile.getUserProfile('ayupratiwi', { quiet: true, reset: false });

    expect(otherProfile).toMatchObject({
      getUserProfileLoading: false,
      getUserProfileResponse: { has_relation: 'following' },
    });
    expect(own.userName).toBe('sari');
    await reload;
  });
});

describe('saving', () => {
  test('a removed picture does not cost the new banner, and the save ends with the profile reloaded', async () => {
    const { own, editor } = await start();
    const outcome = await editor.updateUsersProfileData({
      userId: sari._id,
      payload: { bio: 'Halo' },
      imageData: { profile: 'https://example.com/default.png', banner: PHOTO },
      isPictureRemoved: true,
    });

    expect(outcome.status).toBe('fulfilled');
    expect(own.getProfileResponse).toMatchObject({
      bio: 'Halo',
      expert_profile_banner: expect.stringContaining('/files/'),
    });
    expect(own.getProfileResponse?.image).toBeUndefined();
  });

  test('after a save whose reload fails, the old record shows but no form starts from it', async () => {
    const { own, editor } = await start();
    await sandbox.fail('GET /api/public/profile');
    const save = await editor.updateUsersProfileData({ userId: sari._id, payload: { bio: 'Halo' } });
    expect(save.status).toBe('fulfilled');
    expect(own).toMatchObject({ getProfileResponse: { user_name: 'sari' }, currentProfile: null });

    await sandbox.recover();
    await own.refresh('sari');
    expect(own.currentProfile).toMatchObject({ bio: 'Halo' });
  });

  test.each(['updateUsersProfileData', 'updateRegisterData'] as const)(
    'a failed upload fails %s',
    async (save) => {
      const { editor, toasts } = await start();
      jest.spyOn(console, 'log').mockImplementation();
      await sandbox.fail('/pre-signed-url');

      const outcome = await editor[save]({ userId: sari._id, payload: {}, imageData: { profile: PHOTO } });

      expect(outcome.status).toBe('rejected');
      expect(toasts()).toEqual(['Failed. Please try again']);
      expect([...(await sandbox.requests('PUT /api')), ...(await sandbox.requests('/register'))]).toEqual([]);
      expect(editor.imageIsUploading).toBe(false);
    },
  );

  test.each([
    ['PUT /api/public/users', { message: 'Too long' }, 'Too long'],
    ['PUT /api/public/users', { message: '', errorCode: 'BAD_BIO' }, 'BAD_BIO'],
    ['/profile-picture', { message: 'Not now' }, 'Not now'],
  ])('a failure of %s is reported', async (match, envelope, text) => {
    const { editor, toasts } = await start();
    await sandbox.fail(match, envelope);

    const outcome = await editor.updateUsersProfileData({
      userId: sari._id,
      payload: {},
      isPictureRemoved: true,
    });

    expect([outcome.status, toasts()]).toEqual(['rejected', [text]]);
  });

  test('a name that an account had before does not pass for its completion', async () => {
    const member = SPECIAL_ACCOUNTS.registeredInStore;
    const { editor } = (await startApp(member)).profileStore;
    await sandbox.fail('/quick-register');
    const payload = { user_name: member.user_name, password: 'Secret123' };
    const { status } = await editor.updateUsersProfileData({ payload, mode: 'activate_account' });
    expect(status).toBe('rejected');
  });

  test('a save that outlives its session loads nothing for the next user', async () => {
    const { root, own, editor } = await start();
    await sandbox.fault({
      match: 'PUT /api/public/users',
      hold: true,
      status: 200,
      body: { success: true, data: sari },
    });
    const save = editor.updateUsersProfileData({ userId: sari._id, payload: {} });
    await sandbox.received('PUT /api/public/users');

    await root.authStore.logout();
    await signIn(root, dewi);
    await sandbox.release();

    expect((await save).status).toBe('ignored');
    expect(own.userName).not.toBe('sari');
  });
});

describe('settings', () => {
  test('a wrong current password is an answer; any other refusal is a failure', async () => {
    const { settings } = await start();
    const change = (current_password: string, new_password: string) =>
      settings.changePasswordData({ data: { current_password, new_password } });

    expect(await change('wrong', 'Another123')).toEqual({
      status: 'fulfilled',
      data: { errorCode: 'INCORRECT_PASSWORD' },
    });
    expect((await change(sari.password, 'abc')).status).toBe('rejected');
    expect(await change(sari.password, 'Another123')).toEqual({ status: 'fulfilled', data: {} });
  });

  test('a change of password whose answer gets lost is found out, and a wrong one does not pass for it', async () => {
    const { settings } = await start();
    const steps = [
      ['wrong', 'Second123', ['fail', 'fail'], 'rejected'],
      ['wrong', 'Second123', [], { errorCode: 'INCORRECT_PASSWORD' }],
      [sari.password, 'Second123', ['fail', 'fail'], 'rejected'],
      [sari.password, 'Second123', ['lose'], {}],
      // The newest fault comes first: it is made, and the look after it fails.
      ['Second123', 'Third123', ['fail', 'lose'], 'rejected'],
      ['Second123', 'Third123', [], {}],
    ] as const;
    for (const [current_password, new_password, faults, result] of steps) {
      for (const fault of faults) await sandbox[fault]('change-password', { times: 1 });
      const outcome = await settings.changePasswordData({ data: { current_password, new_password } });
      expect(outcome.status === 'fulfilled' ? outcome.data : outcome.status).toEqual(result);
    }
  });

  test('newsletter choices are kept, and a deletion whose answer gets lost is found out', async () => {
    const { settings } = await start();
    await sandbox.hold('/preferences');
    void settings.updateEmailNewsLetterData({ is_subscribings_set: true, subscribings: ['dw'] });
    await sandbox.received('/preferences');
    const read = settings.getEmailNewsLetterData();
    await sandbox.release();
    await read;
    expect(settings.getEmailNewsLetterResponse?.subscribings).toEqual(['dw']);

    await sandbox.lose('/status');
    await settings.deleteAccountData({ user: sari._id });
    expect(settings.deleteAccountResponse?.success).toBe(true);
    expect((await settings.getEmailNewsLetterData()).status).toBe('rejected');
  });

  test('agreeing to the legal statement reloads the profile and thanks the user a moment later', async () => {
    await sandbox.command('member', { _id: sari._id, is_agree_to_legal_statements: false });
    const { own, settings, toasts } = await start();
    const timers = jest.spyOn(globalThis, 'setTimeout');

    await settings.confirmLegalStatement();

    expect(own.getProfileResponse?.is_agree_to_legal_statements).toBe(true);
    expect(timers).toHaveBeenCalledWith(expect.any(Function), 500);
    timers.mockRestore();
    await new Promise((resume) => setTimeout(resume, 500));
    expect(toasts()).toEqual(['Terima kasih atas persetujuannya.']);
  });
});
