import type { CDPSession, Locator, Page } from '@playwright/test';
import type { SandboxControl } from '@sandbox/SandboxControl';
import type { RouteName, RouteParams, TabName } from '@/types/navigation';
import { App } from '../e2e/support/App';
import { watchRequests } from '../e2e/support/watchRequests';
import { type Content, watchContent } from './probes/content';

const SLOWDOWN = 4;
const PATIENCE_MS = 60_000;

/** The app on a cheap phone: a page whose processor is slowed down. */
export class Phone extends App {
  readonly errors: Error[] = [];
  private slowdown = 1;

  private constructor(
    readonly screen: Page,
    readonly backEnd: SandboxControl,
    readonly devtools: CDPSession,
    /** Waits until every request is answered and drawn. */
    readonly settled: () => Promise<void>,
  ) {
    super(screen, backEnd);
    screen.on('pageerror', (error) => this.errors.push(error));
  }

  static async on(page: Page, sandbox: SandboxControl) {
    page.setDefaultTimeout(PATIENCE_MS);
    // tsx wraps named functions in this helper, also those that are sent to the page.
    await page.addInitScript('globalThis.__name = (named) => named');
    await page.addInitScript(watchContent, PATIENCE_MS);
    const phone = new Phone(
      page,
      sandbox,
      await page.context().newCDPSession(page),
      await watchRequests(page),
    );
    await phone.slowBy(SLOWDOWN);
    return phone;
  }

  /** Waits for nothing, because polling the page would slow the launch that is being timed. */
  override async restart() {
    await this.screen.goto(this.backEnd.origin, { waitUntil: 'commit' });
  }

  override async open<Name extends RouteName>(name: Name, params?: RouteParams[Name], tab?: TabName) {
    await this.screen.waitForFunction(() => globalThis.kivoPreview?.navigation !== undefined);
    await super.open(name, params, tab);
  }

  /** Resolves when the content is first on show, to the milliseconds since the launch. */
  shown(content: Content) {
    return this.screen.evaluate((wanted) => benchContent.shown(wanted), content);
  }

  /** Taps the target, and resolves to the milliseconds from the touch to the content. */
  async timeTap(target: Locator, content: Content) {
    // What still arrives could move the target away from the pointer.
    await this.settled();
    await target.hover();
    await this.settled();
    const shown = this.shown(content);
    await this.screen.mouse.down();
    await this.screen.mouse.up();
    return (await shown) - (await this.screen.evaluate(() => benchContent.touchedAt));
  }

  /** For the way to what is measured. */
  async atFullSpeed<Result>(steps: () => Promise<Result>) {
    const before = this.slowdown;
    await this.slowBy(1);
    const result = await steps();
    await this.slowBy(before);
    return result;
  }

  private async slowBy(rate: number) {
    this.slowdown = rate;
    await this.devtools.send('Emulation.setCPUThrottlingRate', { rate });
  }
}
