import type { Page } from '@playwright/test';
import { type Account, ONE_TIME_CODE } from '@sandbox/data/accounts';
import { field, fill } from './forms';
import { shown } from './shown';

const TEXTS = {
  id: { identifier: 'Email / Username', password: 'Password', login: 'Login', verify: 'Verify' },
  vn: { identifier: 'Email / Tên đăng nhập', password: 'Mật khẩu', login: 'Đăng nhập', verify: 'Xác minh' },
};

// The header's title is a button of the same name, and comes first.
const lastButton = (page: Page, name: string) => shown(page, 'button', name).last();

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

/** Fills Vietnam's registration form for "minhhoang", all but its consents. */
export const fillVietnameseRegistration = (page: Page) =>
  fill(page, {
    Tên: 'Minh',
    Họ: 'Hoang',
    Email: 'minh@kivo.example',
    'Số điện thoại': '+84 912 345 678',
    'Mật khẩu': 'Secret123',
  });
