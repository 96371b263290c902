// Four bars and the three gaps between them; 1 is wide.
const PATTERNS: Record<string, string> = {
  0: '0000011',
  1: '0000110',
  2: '0001001',
  3: '1100000',
  4: '0010010',
  5: '1000010',
  6: '0100001',
  7: '0100100',
  8: '0110000',
  9: '1001000',
  '-': '0001100',
  $: '0011000',
  ':': '1000101',
  '/': '1010001',
  '.': '1010100',
  '+': '0010101',
  A: '0011010',
  B: '0101001',
  C: '0001011',
  D: '0001110',
};

/** The Codabar bars of a text, in modules; none if it cannot be encoded. A to D only start and stop a code. */
export function codabar(text: string) {
  const upper = text.toUpperCase();
  const framed = /^[A-D]/.test(upper) ? upper : `A${upper}A`;
  if (!/^[A-D][\d$:/.+-]+[A-D]$/.test(framed)) return [];

  const elements = [...framed].map((symbol) => PATTERNS[symbol]).join('0');
  let x = 0;
  return [...elements].flatMap((element, place) => {
    const bar = { x, width: element === '1' ? 2 : 1 };
    x += bar.width;
    return place % 2 === 0 ? [bar] : [];
  });
}
