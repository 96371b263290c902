import { expect, type Page } from '@playwright/test';
import type { Account, Market } from '@sandbox/data/accounts';
import type { SandboxControl } from '@sandbox/SandboxControl';
import type { App } from './App';
import { fillCart } from './cart';
import { field } from './forms';

/** A member who buys one product for delivery, from the bag to the payment. */
export class Buyer {
  constructor(
    private readonly app: App,
    private readonly page: Page,
    private readonly sandbox: SandboxControl,
  ) {}

  async openCheckout(account: Account, voucher?: string) {
    const { app } = this;
    await fillCart(this.sandbox, account, { products: ['serum'], voucher });
    await app.launch(account);
    await app.open('BagScreen');
    await leaveBagForDelivery(app, this.page);
    await this.openMethods(account.market);
  }

  /** From the checkout, whose terms Vietnam has to accept, to the payment-method sheet. */
  async openMethods(market: Market) {
    const { app, page } = this;
    await expect(app.button(/^(Place order|Đặt hàng)$/)).toBeVisible();
    if (market === 'vn') await page.getByRole('checkbox').filter({ visible: true }).last().click();
    await app.button(/^(Select Payment Method|Chọn phương thức thanh toán)$/i).click();
  }

  /** Taps a row of the open payment-method sheet. */
  async choose(method: string | RegExp) {
    await this.page.getByRole('dialog').getByRole('button', { name: method, exact: true }).first().click();
    await expect(this.page.getByRole('dialog')).toHaveCount(0);
  }

  placeOrder() {
    return this.app.button(/^(Place order|Đặt hàng)$/).click();
  }

  async order(account: Account, method: string | RegExp, voucher?: string) {
    await this.openCheckout(account, voucher);
    await this.choose(method);
    await this.placeOrder();
  }

  async typeCard(number: string, expiry = '1299') {
    await field(this.page, 'Nomor Kartu').fill(number);
    await field(this.page, 'Masa Berlaku').fill(expiry);
    await field(this.page, 'CVV').fill('123');
  }

  async confirmCvv() {
    for (const place of [1, 2, 3]) await field(this.page, `CVV ${place}`).fill(String(place));
    await this.app.button('Confirm').click();
    await expect(this.page.getByRole('dialog')).toHaveCount(0);
  }

  async answerIssuer(code: string) {
    const issuer = this.page.frameLocator('iframe[title="3-D Secure"]');
    await issuer.getByLabel('One-time code').fill(code);
    await issuer.getByRole('button', { name: 'Confirm' }).click();
  }
}

export async function leaveBagForDelivery(app: App, page: Page) {
  await app
    .button(/\(\d+\)$/)
    .last()
    .click();
  await page.getByRole('dialog').getByRole('radio').first().click();
  await app.button(/^(Select|Pilih|Chọn)$/).click();
}
