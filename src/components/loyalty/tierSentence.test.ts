import { startApp } from '@test/sandbox';
import { tierSentence } from './tierSentence';

const rules = [
  { name: 'Shopping Amount', gt_point: 2_000_000 },
  { name: 'Verified Reviews', gt_point: 1 },
];
const RISE = 'untuk naikkan levelmu ke Vantrel Star';

test.each([
  ['Pellar Star', 500_000, 0, true, `Yuk, belanja *Rp1.500.000, *dan tulis *1 Shopper Review* ${RISE}`],
  ['Pellar Star', 2_000_000, 0, false, `Isi *Beauty Profile* & tulis *1 Shopper Review* ${RISE}`],
  ['Ossidy Star', 500_000, 1, true, 'Belanja *Rp1.500.000 *lagi untuk mempertahankan levelmu di Ossidy Star'],
  ['Pellar Star', 2_000_000, 1, true, ''],
])(
  '%s with %d spent and %d reviews',
  async (user_level, total_shopping, total_verified_reviews, isBeautyProfileComplted, text) => {
    await startApp('id');
    const level = { current: { total_shopping, total_verified_reviews }, next: { stage: 'Vantrel Star' } };
    const pieces = tierSentence({ user_level, level, rules, isBeautyProfileComplted });

    expect(pieces.map((piece) => (typeof piece === 'string' ? piece : `*${piece.bold}*`)).join('')).toBe(
      text,
    );
  },
);
