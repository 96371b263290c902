import type { Page } from '@playwright/test';

/** Gives a wait that ends once every request is answered and drawing the answers has led to no further one. */
export async function watchRequests(page: Page) {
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
