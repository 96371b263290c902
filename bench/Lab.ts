import { type Browser, chromium } from '@playwright/test';
import { launchSandbox } from '@sandbox/launch';
import { SandboxControl } from '@sandbox/SandboxControl';
import config from '../playwright.config';
import { type Build, exportBuild, folderOf } from './builds';
import { Phone } from './Phone';

const RUNS = 5;
// A slow spell of the machine can double one run's time, and three such runs would carry a median of five.
const RUNS_AGAINST_SHELL = 11;
const LONGEST_RUN_MS = 1_200_000;

// With an inspector attached, as Playwright's is, the first exception that a library catches at start-up makes V8
// parse the whole bundle again for its line numbers. Kept from the start, they cost what they do without one.
const KEEP_LINE_NUMBERS = '--js-flags=--no-enable-lazy-source-positions';

type Run<Result> = (phone: Phone) => Promise<Result>;

/** The browser and the sandboxes that the measures share. Every run gets a new phone and a reset sandbox. */
export class Lab {
  private readonly builds = new Map<Build, Promise<unknown>>();
  private readonly sandboxes = new Map<string, ReturnType<typeof launchSandbox>>();
  private browser?: Promise<Browser>;

  /** For counts, which a busy machine does not change: all runs at once. */
  sideBySide<Result>(run: Run<Result>) {
    return Promise.all(Array.from({ length: RUNS }, (_, lane) => this.run('app', run, lane)));
  }

  /** For times: one run after the other. */
  async inTurn<Result>(run: () => Promise<Result>, runs = RUNS) {
    const results: Result[] = [];
    while (results.length < runs) results.push(await run());
    return results;
  }

  /** The two builds take turns, so that a slow spell of the machine falls on both. */
  async againstShell<Result>(app: Run<Result>, shell: Run<Result>) {
    // Not counted: a sandbox makes its records and pictures when they are first asked for.
    await this.run('app', (phone) => phone.atFullSpeed(() => app(phone)));
    await this.run('shell', (phone) => phone.atFullSpeed(() => shell(phone)));
    const pair = async () => ({ app: await this.run('app', app), shell: await this.run('shell', shell) });
    return this.inTurn(pair, RUNS_AGAINST_SHELL);
  }

  async run<Result>(build: Build, run: Run<Result>, lane = 0) {
    const sandbox = await this.sandboxFor(build, lane);
    await sandbox.recover();
    await sandbox.reset();
    await sandbox.serveOverlayBanners(false);

    const { launchOptions, viewport, timezoneId } = config.use ?? {};
    const args = [...(launchOptions?.args ?? []), KEEP_LINE_NUMBERS];
    this.browser ??= chromium.launch({ ...launchOptions, args, handleSIGTERM: false });
    const context = await (await this.browser).newContext({ viewport, timezoneId });
    // Closing the page fails whatever a stuck run is waiting for.
    const watchdog = setTimeout(() => context.close(), LONGEST_RUN_MS);
    try {
      const phone = await Phone.on(await context.newPage(), sandbox);
      const result = await run(phone);
      if (phone.errors.length > 0) throw phone.errors[0];
      return result;
    } finally {
      clearTimeout(watchdog);
      await context.close();
    }
  }

  async close() {
    await (await this.browser)?.close();
    for (const sandbox of this.sandboxes.values()) (await sandbox).stop();
  }

  private async sandboxFor(build: Build, lane: number) {
    if (!this.builds.has(build)) this.builds.set(build, exportBuild(build));
    await this.builds.get(build);

    const key = `${build} ${lane}`;
    const sandbox = this.sandboxes.get(key) ?? launchSandbox('0', folderOf(build));
    this.sandboxes.set(key, sandbox);
    return new SandboxControl((await sandbox).origin);
  }
}
