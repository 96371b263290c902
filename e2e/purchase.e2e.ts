import type { Page } from '@playwright/test';
import type { Market } from '@sandbox/data/accounts';
import { knownProduct } from '@sandbox/data/catalog/products';
import type { SandboxControl } from '@sandbox/SandboxControl';
import type { App } from './support/App';
import { fill } from './support/forms';
import { Buyer, leaveBagForDelivery } from './support/payment';
import { tiles } from './support/productLists';
import { reviewsOf } from './support/reviews';
import { dialogButton, fillForm, rateAll, words } from './support/reviewWriting';
import { shown } from './support/shown';
import { enterCode } from './support/signIn';
import { expect, ONE_TIME_CODE, test } from './support/test';

const ORDERS = 'POST /api/order/users/me/orders';
const REVIEW = `Pesanan pertamaku. ${words(150)}`.trim();

const TEXTS = {
  id: {
    next: 'NEXT',
    start: 'MULAI SEKARANG!',
    done: 'DONE',
    search: 'Search the shop',
    add: 'Add to bag',
    toBag: 'Go to shopping bag',
    bag: /^Shopping bag/,
    register: 'Register Now',
    profile: 'My Profile',
    allOrders: 'Lihat semua pesanan',
    received: 'Confirm package received',
    confirm: 'Confirm',
    close: 'Close',
    rated: 'Next',
    publish: ['Publish', 'Publish'],
    save: 'Save',
    change: 'Change',
    dialled: '+6281355500001',
    regionPicker: /^Negara, Provinsi/,
    region: ['Indonesia', 'DKI Jakarta', 'Jakarta Selatan', 'Tebet'],
    account: {
      'First Name': 'Nina',
      'Last Name': 'Ayu',
      Username: 'ninaayu',
      Email: 'nina@kivo.example',
      'Nomor Handphone': '081355500001',
      Password: 'Secret123',
    },
    address: {
      'Label Alamat': 'Rumah',
      'Nama Lengkap': 'Nina Ayu',
      'Nomor Handphone': '081355500001',
      'Detail Alamat': 'Jl. Kenari 7',
      'Kode Pos': '12810',
    },
  },
  vn: {
    next: 'TIẾP THEO',
    start: 'BẮT ĐẦU THÔI!',
    done: 'XONG',
    search: 'Tìm kiếm sản phẩm',
    add: 'Thêm vào',
    toBag: 'Xem giỏ hàng',
    bag: /^Giỏ hàng/,
    register: 'Đăng ký ngay',
    profile: 'Hồ Sơ',
    allOrders: 'Xem tất cả',
    received: 'Xác nhận đã nhận hàng',
    confirm: 'Xác nhận',
    close: 'Đóng',
    rated: /^(Next|Tiếp theo)$/i,
    publish: ['Đăng đánh giá', 'Đăng'],
    save: 'Lưu',
    change: 'Thay đổi',
    dialled: '+84912345678',
    regionPicker: /^Quốc gia, Tỉnh/,
    region: ['Vietnam', 'Hồ Chí Minh', 'Quận 1', 'Bến Nghé'],
    account: {
      Tên: 'Minh',
      Họ: 'Hoang',
      Email: 'minh@kivo.example',
      'Số điện thoại': '0912345678',
      'Mật khẩu': 'Secret123',
    },
    address: {
      'Thêm địa chỉ': 'Nhà riêng',
      'Họ và tên': 'Minh Hoang',
      'Số điện thoại': '0912345678',
      'Thông tin chi tiết': '12 Đường Hoa Sứ',
    },
  },
} as const;

/** Someone who has just installed the app, and only ever taps and types. */
class Newcomer {
  private readonly texts;
  private readonly product;
  readonly buyer;

  constructor(
    private readonly app: App,
    private readonly page: Page,
    private readonly sandbox: SandboxControl,
    private readonly market: Market,
  ) {
    this.texts = TEXTS[market];
    this.product = knownProduct('serum', market);
    this.buyer = new Buyer(app, page, sandbox);
  }

  async takeTours() {
    const { app, texts } = this;
    await app.launchFresh();
    await expect(async () => {
      if (await app.button(texts.next).isVisible()) await app.button(texts.next).click({ timeout: 2000 });
      await expect(app.button(texts.start)).toBeVisible({ timeout: 700 });
    }).toPass();
    await app.button(texts.start).click();
    for (const step of ['1/3', '2/3']) {
      await app.text(step).waitFor();
      await app.button(texts.next).click();
    }
    await app.button(texts.done).click();
  }

  async findAndAddProduct() {
    const { app, page, texts, product } = this;
    await app.button(texts.search).click();
    await shown(page, 'searchbox').fill(product.name);
    await shown(page, 'searchbox').press('Enter');
    await app.expectRoute('SearchResultScreen');
    await tiles(page).getByText(product.name, { exact: true }).first().click();
    await app
      .button(/^(Picture|Ảnh) 1\//)
      .first()
      .waitFor();
    // Tiles have such a button too; the footer's comes after theirs.
    await app.button(texts.add).last().click();
    await dialogButton(page, texts.toBag).click();
    await app.expectRoute('BagScreen');
    await expect(shown(page, 'listitem', product.name)).toBeVisible();
  }

  async register() {
    const { app, page, texts, market } = this;
    await app
      .button(/\(1\)$/)
      .last()
      .click();
    await shown(page, 'link', texts.register).last().click();
    await app.expectRoute('RegisterScreen');
    await fill(page, texts.account);
    if (market === 'id') {
      await app.button(/^Tanggal Lahir/).click();
      await page.getByLabel('Date', { exact: true }).fill('1995-08-12');
      await app.button('Confirm').click();
      await app.button('Create account').click();
      await app.button('I agree').click();
    } else {
      for (const consent of [/sử dụng dữ liệu/, /chia sẻ/]) await shown(page, 'checkbox', consent).click();
      await app.button(texts.register).last().click();
    }
    await app.button(/SMS/).click();
    await enterCode(page, { market });
    await app.expectRoute('ProfileEditScreen', { source: 'CompleteProfile' });
    await app.button(/^skip$/i).click();
    await app.expectRoute('ShopScreen');
  }

  async checkOutToNewAddress() {
    const { app, page, sandbox, texts } = this;
    await app.button(texts.bag).click();
    await expect(shown(page, 'listitem', this.product.name).getByRole('textbox')).toHaveValue('1');
    await leaveBagForDelivery(app, page);
    await app.button(texts.regionPicker).click();
    for (const name of texts.region) await shown(page, 'radio', name).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await fill(page, texts.address);
    await app.button(texts.save).click();
    await app.expectRoute('CheckoutStepOneScreen');
    expect((await sandbox.requests('POST /api/public/addresses'))[0]?.body).toMatchObject({
      phone: texts.dialled,
    });
    await app.button(texts.change).first().click();
    await app.expectRoute('ShippingAddressScreen');
    await expect(app.text(new RegExp(`• \\${texts.dialled}$`))).toBeVisible();
    await app.receive('back', undefined);
    await this.buyer.openMethods(this.market);
  }

  async findAndReceiveOrder() {
    const { app, page, sandbox, texts, product } = this;
    expect(await sandbox.requests(ORDERS)).toHaveLength(1);
    await sandbox.command('orders/ship');

    await app.button(texts.profile).click();
    await app.text(texts.allOrders).first().click();
    const orders = page.getByTestId(/^order /).filter({ visible: true });
    await expect(orders).toHaveCount(1);
    await orders.getByText(product.name).click();
    await expect(app.text(`·  ${texts.dialled}`)).toBeVisible();
    await app.button(texts.received).click();
    await dialogButton(page, texts.confirm).click();
    await dialogButton(page, texts.close).click();
  }

  async reviewProduct() {
    const { app, page, sandbox, texts, product } = this;
    await app.button(new RegExp(`^(Review|Đánh giá) ${product.name}$`, 'i')).click();
    await app.expectRoute('GiveRatingScreen');
    await rateAll(page, 5);
    await app.button(texts.rated).click();
    await app.expectRoute('WriteReviewScreen');
    await fillForm(page, REVIEW);
    await app.button(texts.publish[0]).click();
    await dialogButton(page, texts.publish[1]).click();
    await expect
      .poll(() => reviewsOf(sandbox, 'serum', this.market))
      .toContainEqual(expect.objectContaining({ details: REVIEW }));
  }
}

test.describe.configure({ timeout: 300_000 });
test.use({ actionTimeout: 30_000 });

test('in Indonesia a newcomer buys by card and reviews what she got', async ({ app, page, sandbox }) => {
  const nina = new Newcomer(app, page, sandbox, 'id');
  await nina.takeTours();
  await nina.findAndAddProduct();
  await nina.register();
  await nina.checkOutToNewAddress();

  await nina.buyer.choose('Credit Card / Debit Card');
  await nina.buyer.typeCard('5555555555554444');
  await app.button('Add this card').click();
  await expect(app.text('Rp162.000')).toBeVisible();
  await nina.buyer.placeOrder();
  await nina.buyer.answerIssuer(ONE_TIME_CODE);
  await app.expectRoute('PaymentSuccessScreen');
  await app.button('Continue shopping').click();

  await nina.findAndReceiveOrder();
  await nina.reviewProduct();
});

test.describe(() => {
  test.use({ timezoneId: 'Asia/Ho_Chi_Minh' });

  test('in Vietnam a newcomer buys by wallet, though the order’s answer is lost, and reviews what he got', async ({
    app,
    page,
    sandbox,
  }) => {
    const minh = new Newcomer(app, page, sandbox, 'vn');
    await minh.takeTours();
    await minh.findAndAddProduct();
    await minh.register();
    await minh.checkOutToNewAddress();

    await minh.buyer.choose('MoMo');
    await sandbox.lose(ORDERS);
    await minh.buyer.placeOrder();
    await app.expectRoute('MyOrderScreen');
    await page.getByTestId(/^order /).click();
    await sandbox.settlePayment({ _id: String((await app.session()).user?.id) });
    await app.closeScreens();

    await minh.findAndReceiveOrder();
    await minh.reviewProduct();
  });
});
