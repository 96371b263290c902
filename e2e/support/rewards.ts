import { expect, type Page } from '@playwright/test';
import type { Account } from '@sandbox/data/accounts';
import { partnerPrograms } from '@sandbox/data/trovia/partners';
import type { SandboxControl } from '@sandbox/SandboxControl';
import axios from 'axios';
import type { ApiResponse } from '@/types/api';
import type { RedeemResult } from '@/types/trovia';
import type { App } from './App';
import { tab } from './shown';

/** The partner vouchers that points can buy. */
export async function openVouchers(app: App, page: Page) {
  await app.open('KivoTroviaScreen');
  await expect(app.text(/^\d+ products$/)).toBeVisible();
  await tab(page, 'Food & Drink').click();
}

/** Buys one of the partner vouchers, as if on another device. Returns the points that are left. */
export async function spendPoints(sandbox: SandboxControl, account: Account, place = 0) {
  const { token } = await sandbox.sessionOf(account);
  const { data } = await axios.post<ApiResponse<RedeemResult>>(
    `${sandbox.origin}/api/public/partnership-programs/${partnerPrograms(account.market)[place]?._id}/redeem`,
    undefined,
    { proxy: false, headers: { Authorization: `Bearer ${token}`, 'VEL-PLATFORM': account.market } },
  );
  return data.data.remaining_points;
}
