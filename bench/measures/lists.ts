import type { Lab } from '../Lab';
import type { Phone } from '../Phone';
import { openHome, serveCampaignHome, TILE } from '../places';
import { median, type Row, ratioRow } from '../report';

/** Enough to hold the arrival of several pages. */
const SCREENFULS = 6;
const CARD = '[role="article"]';

/** The list in front, which pages through the addresses that hold `address`. */
function endlessList(phone: Phone, address: string, rows: string) {
  const { screen } = phone;
  let asked = 0;
  screen.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url());
    if (pathname.endsWith(address)) asked = Number(searchParams.get('skip'));
  });

  /** Resolves to whether the list moved. */
  const scroll = (screenfuls: number) =>
    screen.evaluate(async (distance) => {
      let list = document.elementFromPoint(4, innerHeight / 2);
      while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
      if (!list) throw new Error('No list is in front');
      const from = list.scrollTop;
      list.scrollTop += distance * list.clientHeight;
      await new Promise(requestAnimationFrame);
      return list.scrollTop !== from;
    }, screenfuls);

  async function advance(screenfuls: number) {
    const deadline = performance.now() + 20_000;
    while (!(await scroll(screenfuls)))
      if (performance.now() > deadline) throw new Error(`The list ends at ${asked}`);
  }

  return {
    /** A page is asked for when the row before it is about to come into view. */
    async scrollTo(row: number) {
      while (asked < row) await advance(asked + 50 < row ? 3 : 0.5);
      await phone.settled();
    },

    /** Resolves to the most rows that were mounted on the way, on covered screens too. */
    async scrollOn() {
      let mounted = 0;
      for (let step = 0; step < SCREENFULS * 2; step += 1) {
        await advance(0.5);
        await phone.settled();
        mounted = Math.max(
          mounted,
          await screen.evaluate((all) => document.querySelectorAll(all).length, rows),
        );
      }
      return mounted;
    },
  };
}

/** The browser's own counter leaves out promise callbacks, where arriving pages are drawn; its profiler does not. */
async function timeScript<Result>(phone: Phone, steps: () => Promise<Result>) {
  await phone.atFullSpeed(async () => {
    // Neither stretch pays for the garbage of the way to it.
    await phone.devtools.send('HeapProfiler.collectGarbage');
    await phone.devtools.send('Profiler.enable');
    await phone.devtools.send('Profiler.start');
  });
  const result = await steps();
  const { profile } = await phone.atFullSpeed(() => phone.devtools.send('Profiler.stop'));

  const { nodes, samples = [], timeDeltas = [] } = profile;
  const outside = nodes.filter(({ callFrame }) => /^\((idle|program)\)$/.test(callFrame.functionName));
  const inScript = timeDeltas.filter((_, at) => !outside.some(({ id }) => id === samples[at]));
  return { result, ms: inScript.reduce((sum, micros) => sum + micros, 0) / 1000 };
}

const mountedRow = (measure: string, counts: number[]): Row => ({
  measure,
  value: median(counts),
  budget: 60,
});

async function scrollGrid(phone: Phone) {
  const list = endlessList(phone, '/products', TILE);
  await serveCampaignHome(phone);
  await phone.atFullSpeed(async () => {
    await openHome(phone);
    await list.scrollTo(20);
  });
  const early = await timeScript(phone, list.scrollOn);
  await phone.atFullSpeed(() => list.scrollTo(1000));
  return { early, late: await timeScript(phone, list.scrollOn) };
}

export async function grid(lab: Lab) {
  const runs = await lab.inTurn(() => lab.run('app', scrollGrid));
  return [
    ratioRow(
      'Script per screenful, product 1,000 against 20',
      1.2,
      runs.map(({ early, late }) => [late.ms / SCREENFULS, early.ms / SCREENFULS]),
    ),
    mountedRow(
      'Tiles mounted after 1,000 products',
      runs.map(({ late }) => late.result),
    ),
  ];
}

export async function reviews(lab: Lab) {
  const counts = await lab.sideBySide(async (phone) => {
    const list = endlessList(phone, '/reviews', CARD);
    await phone.atFullSpeed(async () => {
      await openHome(phone);
      await phone.open('RecentReviewScreen');
      await phone.shown({ selector: CARD });
      await list.scrollTo(300);
    });
    return list.scrollOn();
  });
  return [mountedRow('Cards mounted after 300 reviews', counts)];
}
