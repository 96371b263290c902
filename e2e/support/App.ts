import { expect, type Page } from '@playwright/test';
import type { Account, Market } from '@sandbox/data/accounts';
import type { SandboxControl } from '@sandbox/SandboxControl';
import type { PreviewAnswers, PreviewIncoming } from '@/platform/previewBridge';
import type { RouteName, RouteParams, TabName } from '@/types/navigation';
import type { SessionRecord } from '@/types/session';

interface LaunchOptions {
  /** Key-value entries on top of the usual ones; null leaves one out, which brings its tour back. */
  storage?: Record<string, string | null>;
  /** What the phone and its user answer: permissions, position, contacts. */
  answers?: PreviewAnswers;
}

const SEEN = [
  'passWalkthrough',
  'tourHomeShop',
  'tourReview',
  'tourCreateReview',
  'tourWishList',
  'scanProductOnboarding',
];

const guest = (market: Market): Partial<SessionRecord> => ({
  country: market === 'vn' ? 'Vietnam' : 'Indonesia',
  language: market,
});

/** The app in its browser page, and the phone around it. */
export class App {
  constructor(
    private readonly page: Page,
    private readonly sandbox: SandboxControl,
  ) {}

  /** Opens the app past its first launch and its tours, as a member or as a guest of a market. */
  async launch(who: Account | Market = 'id', { storage, answers }: LaunchOptions = {}) {
    const session = typeof who === 'string' ? guest(who) : await this.sandbox.sessionOf(who);
    await this.launchFresh({
      answers,
      storage: {
        ...Object.fromEntries(SEEN.map((key) => [key, 'DONE'])),
        'keychain.user': 'a:1',
        'keychain.user.a.0': JSON.stringify(session),
        ...storage,
      },
    });
  }

  /** Opens the app as just installed. */
  async launchFresh({ storage = {}, answers = {} }: LaunchOptions = {}) {
    await this.page.goto(`${this.sandbox.origin}/control/blank`);
    await this.page.evaluate((entries) => {
      localStorage.clear();
      for (const [key, value] of Object.entries(entries))
        if (value !== null) localStorage.setItem(key, value);
    }, storage);
    await this.page.addInitScript((given) => {
      globalThis.kivoPreviewAnswers = given;
    }, answers);
    await this.restart();
  }

  /** Ends the app and opens it again; what it stored stays. */
  async restart() {
    await this.page.goto(this.sandbox.origin);
    await this.page.waitForFunction(() => globalThis.kivoPreview?.navigation !== undefined);
  }

  /** The user leaves the app for another one. Its timers run on: `page.clock` makes up for a phone's, which sleep. */
  putAway() {
    return this.turn('hidden');
  }

  comeBack() {
    return this.turn('visible');
  }

  /** Opens a route in the root stack or else in the first tab that holds it; `tab` picks another. */
  async open<Name extends RouteName>(name: Name, params?: RouteParams[Name], tab?: TabName) {
    const target: { name: string; params?: object; tab?: string } = { name, params, tab };
    await this.page.evaluate((to) => kivoPreview.navigation?.open(to.name, to.params, to.tab), target);
  }

  /** Closes every screen above the first one of the tab in front. */
  closeScreens() {
    return this.page.evaluate(() => kivoPreview.navigation?.closeScreens());
  }

  /** The innermost route in front. Callbacks among its parameters are left out. */
  async route(): Promise<{ name?: string; params?: object }> {
    return JSON.parse(
      await this.page.evaluate(() => JSON.stringify(kivoPreview.navigation?.currentRoute() ?? {})),
    );
  }

  /** Waits until that route is in front, with at least those parameters. */
  async expectRoute<Name extends RouteName>(name: Name, params?: Partial<RouteParams[Name]>) {
    await expect.poll(() => this.route()).toMatchObject(params ? { name, params } : { name });
  }

  button(name: string | RegExp) {
    return this.page.getByRole('button', { name, exact: true }).filter({ visible: true });
  }

  /** A text on show; screens further down the stack stay mounted, hidden. */
  text(text: string | RegExp) {
    return this.page.getByText(text, { exact: true }).filter({ visible: true });
  }

  stored(key: string) {
    return this.page.evaluate((name) => localStorage.getItem(name), key);
  }

  /** The session that the keychain holds, in pieces. */
  async session(): Promise<SessionRecord> {
    const pieces = await this.page.evaluate(() =>
      Object.keys(localStorage)
        .filter((key) => key.startsWith('keychain.user.'))
        .sort()
        .map((key) => localStorage.getItem(key)),
    );
    return JSON.parse(pieces.join(''));
  }

  /** What the app has handed to the outside on one channel: a tracker, the share sheet, another app. */
  sent(channel: string) {
    return this.page.evaluate(
      (name) => kivoPreview.sent.filter((entry) => entry.channel === name).map((entry) => entry.payload),
      channel,
    );
  }

  /** Delivers a link, a push or a press of the hardware back button. */
  receive<Kind extends keyof PreviewIncoming>(kind: Kind, payload: PreviewIncoming[Kind]) {
    return this.page.evaluate((event) => kivoPreview.receive(event.kind, event.payload), {
      kind,
      payload,
    } as { kind: keyof PreviewIncoming; payload: PreviewIncoming[keyof PreviewIncoming] });
  }

  private turn(state: DocumentVisibilityState) {
    return this.page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  }

  answer(answers: PreviewAnswers) {
    return this.page.evaluate((given) => Object.assign(kivoPreview.answers, given), answers);
  }
}
