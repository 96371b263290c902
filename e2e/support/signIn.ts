import type { Page } from '@playwright/test';
import { type Account, ONE_TIME_CODE } from '@sandbox/data/accounts';

const TEXTS = {
  id: { identifier: 'Email / Username', password: 'Password', login: 'Login', verify: 'Verify' },
  vn: { identifier: 'Email / Tên đăng nhập', password: 'Mật khẩu', login: 'Đăng nhập', verify: 'Xác minh' },
};

export const field = (page: Page, name: string | RegExp) =>
  page.getByRole('textbox', { name, exact: true }).filter({ visible: true }).last();

// The header's title is a button of the same name, and comes first.
const lastButton = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

/** Fills and sends the sign-in form that is on show. */
export async function signIn(page: Page, { email, password, market }: Account) {
  const texts = TEXTS[market];
  await field(page, texts.identifier).fill(email);
  await field(page, texts.password).fill(password);
  await lastButton(page, texts.login).click();
}

/** Fills and sends the one-time-code form that is on show. */
export async function enterCode(
  page: Page,
  { code = ONE_TIME_CODE, market = 'id' as Account['market'] } = {},
) {
  for (const [box, digit] of [...code].entries()) await field(page, new RegExp(` ${box + 1}$`)).fill(digit);
  await lastButton(page, TEXTS[market].verify).click();
}
