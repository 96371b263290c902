import { runInAction } from 'mobx';
import { makeTopic } from '@/stores/core/topic';
import type { BagChange, CartItem, CartLineRequest } from '@/types/cart';
import type { Product } from '@/types/product';
import { displayLine } from '@/utils/addToBag';
import { getAsyncStorageData, removeAsyncStorageData, storeAsyncStorageData } from '@/utils/storageHelpers';
import { parseLines, quantityAfter, totalQuantity, withNewLine, withQuantity } from './guestLines';

const REQUEST_LINES = 'notAuthenticatedCart';
const DISPLAY_LINES = 'bagListTemp';

const isUnknown = ({ detail, is_available }: CartItem) => !detail.combination && is_available;

/** The bag of a user who is not signed in. It lives on the device until a sign-in moves it to the cart. */
export class GuestBag {
  /** What is sent to the cart service after sign-in. */
  notAuthenticatedBag: CartLineRequest[] = [];
  /** The same lines, as the bag shows them. */
  notAuthenticateBagList: CartItem[] = [];
  private reading: Promise<void> | null = null;
  private isRead = false;

  constructor() {
    makeTopic(this);
  }

  get quantity() {
    return totalQuantity(this.notAuthenticatedBag);
  }

  /** The products whose variant, price and stock are still to be had from the market that the user is in. */
  get unknownProducts() {
    return [...new Set(this.notAuthenticateBagList.filter(isUnknown).map(({ id }) => id))];
  }

  /** Reads the stored lines. Once is enough: from then on memory is never behind storage. */
  getNotAuthenticatedBag() {
    this.reading ??= this.read();
    return this.reading;
  }

  async mapNotAuthenticateBag({
    data,
    constructedShopData,
  }: Pick<BagChange, 'data' | 'constructedShopData'>) {
    // A change made before the stored lines are read would write over them.
    if (!this.isRead) await this.getNotAuthenticatedBag();

    const { notAuthenticatedBag: requests, notAuthenticateBagList: shown } = this;
    const variant = data.product.combination_id;
    const held = requests.find((line) => line.combination_id === variant);
    if (held) {
      const quantity = quantityAfter(held.quantity || 0, data);
      await this.keep(withQuantity(requests, variant, quantity), withQuantity(shown, variant, quantity));
    } else if (constructedShopData) {
      await this.keep(withNewLine(requests, data.product), withNewLine(shown, constructedShopData));
    }
  }

  async removeDeletedData(lines: Pick<CartLineRequest, 'combination_id'>[]) {
    if (!this.isRead) await this.getNotAuthenticatedBag();

    const removed = new Set(lines.map((line) => line.combination_id));
    const stays = (line: CartLineRequest) => !removed.has(line.combination_id);
    await this.keep(this.notAuthenticatedBag.filter(stays), this.notAuthenticateBagList.filter(stays));
  }

  async leaveMarket() {
    if (!this.isRead) await this.getNotAuthenticatedBag();

    const lines = this.notAuthenticateBagList.map(
      ({ stock: _, detail: { combination, ...detail }, ...line }) => ({
        ...line,
        detail,
        is_available: true,
      }),
    );
    await this.keep(this.notAuthenticatedBag, lines);
  }

  /** Completes the lines left by another market. What this one does not sell stays, as sold out. */
  fillIn(products: Product[] = []) {
    const lines = this.notAuthenticateBagList.map((line) => {
      if (!isUnknown(line)) return line;
      const product = products.find(({ id, is_active_in_tavrine }) => id === line.id && is_active_in_tavrine);
      const request = this.notAuthenticatedBag.find(
        ({ combination_id }) => combination_id === line.combination_id,
      );
      const shown =
        product && request && displayLine({ ...product, combination_id: line.combination_id }, request);
      // Without the variant it would show the product's default one.
      if (shown?.detail.combination?._id !== line.combination_id) return { ...line, is_available: false };
      return { ...line, ...shown };
    });
    void this.keep(this.notAuthenticatedBag, lines);
  }

  async removeNotAuthenticatedBag() {
    this.notAuthenticatedBag = [];
    this.notAuthenticateBagList = [];
    await Promise.all([removeAsyncStorageData(REQUEST_LINES), removeAsyncStorageData(DISPLAY_LINES)]);
  }

  private async read() {
    const [requests, shown] = await Promise.all([
      getAsyncStorageData(REQUEST_LINES),
      getAsyncStorageData(DISPLAY_LINES),
    ]);
    const lines = parseLines(requests) ?? [];
    const held: CartItem[] = parseLines(shown) ?? [];
    runInAction(() => {
      this.notAuthenticatedBag = lines;
      // One that was not stored with its product is completed as in another market.
      this.notAuthenticateBagList = lines.map((line) => ({
        detail: {},
        is_available: true,
        ...held.find(({ combination_id }) => combination_id === line.combination_id),
        ...line,
      }));
      this.isRead = true;
    });
  }

  private keep(requests: CartLineRequest[], shown: CartItem[]) {
    this.notAuthenticatedBag = requests;
    this.notAuthenticateBagList = shown;
    return Promise.all([
      storeAsyncStorageData(REQUEST_LINES, JSON.stringify(requests)),
      storeAsyncStorageData(DISPLAY_LINES, JSON.stringify(shown)),
    ]);
  }
}
