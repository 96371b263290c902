import axios from 'axios';
import type { ApiResponse } from '@/types/api';
import type { AuthUser, SessionRecord } from '@/types/session';
import type { Account } from './data/accounts';
import type { Fault, ReceivedRequest } from './kit/traffic';

type Times = Pick<Fault, 'times'>;

/** What tests steer a running sandbox with. A `match` is "GET /api/cart/carts", or any text within an address. */
export class SandboxControl {
  private readonly http;

  constructor(readonly origin: string) {
    this.http = axios.create({ baseURL: origin, proxy: false });
  }

  /** Runs one of the controls under `routes/control`. */
  async command<Result = unknown>(name: string, body?: object) {
    return (await this.http.post<ApiResponse<Result>>(`/control/${name}`, body)).data.data;
  }

  async read<Result>(name: string, params?: object) {
    return (await this.http.get<ApiResponse<Result>>(`/control/${name}`, { params })).data.data;
  }

  reset() {
    return this.command('reset');
  }

  /** Answers with a failure envelope. */
  fail(
    match: string,
    { status = 500, times, ...envelope }: { status?: number } & Times & Partial<ApiResponse> = {},
  ) {
    const body = { success: false, message: 'Something went wrong on our side', ...envelope };
    return this.fault({ match, times, status, body });
  }

  /** Answers with success and this payload. */
  answer(match: string, data: unknown, { times }: Times = {}) {
    return this.fault({ match, times, status: 200, body: { success: true, data } });
  }

  /** Gives no answer at all, as when the network is down. */
  drop(match: string, { times }: Times = {}) {
    return this.fault({ match, times, drop: true });
  }

  /** Does what is asked, but the answer never arrives. */
  lose(match: string, { times }: Times = {}) {
    return this.fault({ match, times, lose: true });
  }

  /** Keeps requests waiting until `release`. */
  hold(match: string, { times }: Times = {}) {
    return this.fault({ match, times, hold: true });
  }

  release() {
    return this.command('release');
  }

  /** The newest fault that matches a request wins. */
  fault(fault: Fault) {
    return this.command('faults', fault);
  }

  /** Ends every fault. */
  recover() {
    return this.command('faults/clear');
  }

  requests(match = '') {
    return this.read<ReceivedRequest[]>('requests', { match });
  }

  /** The matching requests, once at least `count` have arrived. */
  async received(match: string, count = 1) {
    const deadline = performance.now() + 10_000;
    while (performance.now() < deadline) {
      const requests = await this.requests(match);
      if (requests.length >= count) return requests;
    }
    throw new Error(`Expected ${count} request(s) for "${match}"`);
  }

  /** Pays an order, the last one placed unless given, once the app of `account` listens on the payment socket. */
  async settlePayment(account: Pick<Account, '_id'>, verdict: { id?: string; accepted?: boolean } = {}) {
    const deadline = performance.now() + 10_000;
    while (!(await this.command<number>('payments/listeners', account))) {
      if (performance.now() > deadline) throw new Error('Nobody listens on the payment socket');
    }
    await this.command('payments/settle', verdict);
  }

  /** Whether the home gets its pop-up and floating banners. */
  serveOverlayBanners(served: boolean) {
    return this.command('overlay-banners', { served });
  }

  mishaps() {
    return this.read<string[]>('mishaps');
  }

  /** Build settings for the pages that the preview serves from now on, such as the home's generation. */
  configure(settings: Record<string, string>) {
    return this.command('settings', settings);
  }

  /** The record that a phone holds after `account` has signed in. */
  async sessionOf(account: Account): Promise<SessionRecord> {
    const session = await this.command<{ token: string; ssoToken: string; user: AuthUser }>(
      'sessions',
      account,
    );
    const vietnam = account.market === 'vn';
    return {
      ...session,
      authenticated: true,
      country: vietnam ? 'Vietnam' : 'Indonesia',
      language: vietnam ? 'vn' : 'id',
    };
  }
}
