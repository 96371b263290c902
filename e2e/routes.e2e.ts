import type { Page } from '@playwright/test';
import { leaksIn } from '@test/routes/leaks';
import { memberOf } from '@test/routes/samples';
import { routeVisits } from '@test/routes/visits';
import { fillCart } from './support/cart';
import { expect, test } from './support/test';

const CRASH_REPORT = 'crashlytics recordError';

/** Gives a wait that ends once every request is answered and drawing the answers has led to no further one. */
async function watchRequests(page: Page) {
  await page.addInitScript(() => {
    const { send } = XMLHttpRequest.prototype;
    const counts = { sent: 0, ended: 0 };
    Object.assign(globalThis, { requestCounts: counts });
    XMLHttpRequest.prototype.send = function (body) {
      counts.sent += 1;
      this.addEventListener('loadend', () => {
        counts.ended += 1;
      });
      send.call(this, body);
    };
  });

  return () =>
    page.evaluate(async () => {
      const counts: { sent: number; ended: number } = Reflect.get(globalThis, 'requestCounts');
      for (let calmFrames = 0; calmFrames < 2; ) {
        const { sent, ended } = counts;
        await new Promise(requestAnimationFrame);
        await new Promise((resume) => requestIdleCallback(resume, { timeout: 250 }));
        calmFrames = ended === counts.sent && sent === counts.sent ? calmFrames + 1 : 0;
      }
    });
}

/** A callback cannot be handed to the page; a screen calls its own only when the user acts. */
const withoutCallbacks = (params?: object) =>
  params && Object.fromEntries(Object.entries(params).filter(([, value]) => typeof value !== 'function'));

for (const market of ['id', 'vn'] as const) {
  for (const who of ['member', 'guest'] as const) {
    test(`every route opens cleanly for a ${who} in ${market}`, async ({ app, page, sandbox }) => {
      test.setTimeout(600_000);
      const settled = await watchRequests(page);
      const crashes: string[] = [];
      page.on('console', (line) => line.text().includes(CRASH_REPORT) && crashes.push(line.text()));
      if (who === 'member') await fillCart(sandbox, memberOf(market), { products: ['serum'] });
      await app.launch(who === 'member' ? memberOf(market) : market);

      for (const { name, params, tab, keyword, movesOn } of routeVisits(who, market, sandbox.origin)) {
        await test.step(name, async () => {
          if (keyword) {
            await app.open('GlobalSearchScreen');
            await page.getByRole('searchbox').filter({ visible: true }).fill(keyword);
            await settled();
          }
          await app.open<typeof name>(name, withoutCallbacks(params), tab);
          await settled();
          const texts = (await page.locator('body').innerText()).split('\n');
          expect(crashes, `${name} reached the error boundary`).toEqual([]);
          expect.soft(leaksIn(texts), `what ${name} shows`).toEqual([]);
          if (!movesOn) expect.soft((await app.route()).name).toBe(name);
          await app.closeScreens();
        });
      }
    });
  }
}
