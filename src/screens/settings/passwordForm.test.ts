import { startApp } from '@test/sandbox';
import { EMPTY_PASSWORD_FORM, maySendPassword, typePassword } from './passwordForm';

const CURRENT = ['current', 'secret1'] as const;

test.each([
  ['id', [['current', '']], { current: 'Passsword belum isi' }],
  ['vn', [['current', '']], { current: 'Vui lòng nhập mật khẩu hiện tại' }],
  ['id', [CURRENT, ['next', 'secret1']], { next: 'Passsword baru tidak boleh sama' }],
  [
    'id',
    [
      ['next', 'secret2'],
      ['confirmation', 'other'],
    ],
    { confirmation: 'Konfirmasi password minimum 6 karakter' },
  ],
  [
    'id',
    [CURRENT, ['next', 'secret2'], ['confirmation', 'secret3']],
    { confirmation: 'Konfirmasi password tidak sesuai' },
  ],
  ['id', [CURRENT, ['next', 'secret2'], ['confirmation', 'secret3'], ['next', 'secret3']], {}],
] as const)('in %s, typing %j says %j', async (market, edits, messages) => {
  await startApp(market);
  let form = EMPTY_PASSWORD_FORM;
  for (const [field, text] of edits) form = typePassword(form, field, text);

  expect(form.messages).toEqual({ ...EMPTY_PASSWORD_FORM.messages, ...messages });
  expect(maySendPassword(form)).toBe(Object.keys(messages).length === 0);
});
