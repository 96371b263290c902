import { keychain } from './keychain';

// Whole characters of at most four bytes each, so that a piece always fits one keychain entry.
const PIECE_LENGTH = 500;

type Bank = 'a' | 'b';

/**
 * A secret of any length, spread over keychain entries. A write fills the bank that is not in use and
 * only then points the head entry at it, so an interrupted write leaves the earlier secret whole.
 */
export function longSecret(name: string) {
  const pieceKey = (bank: Bank, index: number) => `${name}.${bank}.${index}`;
  const pieceKeys = ({ bank, count }: { bank: Bank; count: number }) =>
    Array.from({ length: count }, (_, index) => pieceKey(bank, index));

  async function readHead() {
    const [, bank, count] = /^([ab]):(\d{1,4})$/.exec((await keychain.get(name)) ?? '') ?? [];
    return bank === 'a' || bank === 'b' ? ({ bank, count: Number(count) } as const) : null;
  }

  return {
    async read() {
      const head = await readHead();
      if (!head) return null;
      const pieces = await Promise.all(pieceKeys(head).map(keychain.get));
      return pieces.includes(null) ? null : pieces.join('');
    },

    async write(secret: string) {
      const earlier = await readHead().catch(() => null);
      const bank = earlier?.bank === 'a' ? 'b' : 'a';
      const pieces = split(secret);
      await Promise.all(pieces.map((piece, index) => keychain.set(pieceKey(bank, index), piece)));
      await keychain.set(name, `${bank}:${pieces.length}`);
      if (earlier) await Promise.allSettled(pieceKeys(earlier).map(keychain.remove));
    },
  };
}

function split(secret: string) {
  const characters = Array.from(secret);
  return Array.from({ length: Math.ceil(characters.length / PIECE_LENGTH) }, (_, index) =>
    characters.slice(index * PIECE_LENGTH, (index + 1) * PIECE_LENGTH).join(''),
  );
}
