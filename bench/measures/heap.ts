/*
 * Compares the heap after 30 product visits with that after 5 on the same page, so memory kept by
 * pages already left shows as growth.
 */
import { tiles } from '../../e2e/support/productLists';
import type { Lab } from '../Lab';
import type { Phone } from '../Phone';
import { openCategory, openHome } from '../places';
import { megabytes, ratioRow } from '../report';

async function heapAfterVisits(phone: Phone, visits: number) {
  for (let visit = 0; visit < visits; visit += 1) {
    await tiles(phone.screen).first().getByRole('link').click();
    await phone.shown({ selector: '[data-testid="product-info"]' });
    await phone.settled();
    await phone.receive('back', undefined);
  }
  await phone.settled();
  // Collecting first leaves what is still reachable, so garbage that merely awaits collection does
  // not count.
  await phone.devtools.send('HeapProfiler.collectGarbage');
  return (await phone.devtools.send('Runtime.getHeapUsage')).usedSize;
}

export async function heap(lab: Lab) {
  const runs = await lab.sideBySide((phone) =>
    phone.atFullSpeed(async (): Promise<[number, number]> => {
      await openHome(phone);
      await openCategory(phone);
      const early = await heapAfterVisits(phone, 5);
      // These 25 visits come on top of the 5 before, which makes 30. The later reading goes first
      // in the pair.
      return [await heapAfterVisits(phone, 25), early];
    }),
  );
  const format = (bytes: number) => `${megabytes(bytes).toFixed(1)} MB`;
  return [ratioRow('Heap after 30 product pages against 5', 1.1, runs, format)];
}
