import { type EGiftEntries, eGiftOrder } from './eGiftOrder';

afterEach(() => jest.useRealTimers());

test.each([
  ['2025-03-05', '2025-03-05'],
  ['2025-03-02', '2025-03-03'],
])('a card for %s that is ordered on March 3 goes out on %s', (chosen, sent) => {
  jest.useFakeTimers({ now: new Date('2025-03-03T00:10') });
  const entries = { selectedDate: new Date(`${chosen}T00:00`) } as EGiftEntries;
  const { egift_info } = eGiftOrder(entries, { design_url: '', design_url_wa: '' });
  expect(egift_info?.delivery_date).toBe(sent);
});
