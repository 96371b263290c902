/**
 * Holds the measurements for drawing a story's boxes, as plain data with one table per look and
 * one entry per number of boxes. An entry lists its rows from top to bottom, and the lengths of
 * its rows add up to its key. Boxes that are all alike come from `rowsOf`, while tilted or shifted
 * ones are written out. A number of boxes that can be chosen needs an entry of its own; there is
 * none for 5, which `boxChoice` does not offer either.
 */
type Size = readonly [width: number, height: number];

/** In design units and degrees. */
export interface Box {
  box: Size;
  product: Size;
  turn?: number;
  productTurn?: number;
  /** Moves it right and down without changing the room it takes. */
  shift?: readonly [x: number, y: number];
  onTop?: boolean;
  atRight?: boolean;
}

export interface BoxLayout {
  rows: Box[][];
  top?: number;
  sides?: number;
  rowGap?: number;
}

type Layouts = Record<number, BoxLayout>;

/**
 * Both boxes move up by `up`, and towards each other by 14 units, 4 to the right and 10 to the
 * left. For 6 boxes the rows get 0, 2 and 6, so the last pair has the shifts [4, -6] and [-10,
 * -6].
 */
const tiltedPair = (up: number): Box[] => [
  { box: [90, 82], turn: 8, product: [48, 65], productTurn: 7, shift: [4, -up], onTop: true },
  { box: [90, 82], turn: 9, product: [55, 61], productTurn: -5, shift: [-10, -up] },
];

export const LAYOUTS_A: Layouts = {
  1: { top: 16, sides: 7, rows: [[{ box: [166, 152], product: [80, 102] }]] },
  2: {
    top: 8,
    sides: 8,
    rows: [
      [{ box: [118, 108], product: [60, 72] }],
      [{ box: [119, 108], turn: 14, product: [60, 80], atRight: true }],
    ],
  },
  3: {
    top: 4,
    sides: 11,
    rows: [
      [{ box: [90, 82], product: [53, 55] }],
      [{ box: [91, 83], turn: 14, product: [50, 61], shift: [0, -8], atRight: true }],
      [{ box: [94, 85], turn: 14, product: [50, 60], shift: [0, -20] }],
    ],
  },
  4: {
    top: 15,
    rows: [
      [
        { box: [90, 82], product: [48, 55], shift: [4, 0], onTop: true },
        { box: [91, 83], turn: -2.5, product: [48, 61], shift: [-10, 0] },
      ],
      [
        { box: [90, 82], product: [55, 59], productTurn: -7, shift: [4, 0], onTop: true },
        { box: [91, 83], turn: 21, product: [55, 59], productTurn: -7, shift: [-10, 0] },
      ],
    ],
  },
  6: { rows: [0, 2, 6].map(tiltedPair) },
};

/** Equal boxes, so many to each row. */
const rowsOf = (lengths: number[], box: Size, product: Size) =>
  lengths.map((length) => Array.from({ length }, () => ({ box, product })));

/**
 * `rowsOf([2, 1], …)` gives a row of two and a row of one, which makes the 3 boxes of that entry.
 */
export const LAYOUTS_B: Layouts = {
  1: { top: 40, rows: rowsOf([1], [105, 114], [100, 105]) },
  2: { top: 12, rowGap: 8, rows: rowsOf([1, 1], [83, 90], [78, 80]) },
  3: { top: 16, rowGap: 14, rows: rowsOf([2, 1], [79, 86], [70, 78]) },
  4: { top: 12, rowGap: 8, rows: rowsOf([2, 2], [79, 86], [70, 78]) },
  6: { rowGap: 8, rows: rowsOf([2, 2, 2], [59, 65], [50, 56]) },
};

export const LAYOUTS_C: Layouts = {
  1: { top: 24, rows: rowsOf([1], [100, 100], [95, 95]) },
  2: {
    top: 16,
    rows: [
      [
        { box: [72, 72], product: [68, 68] },
        { box: [69, 69], product: [68, 68], shift: [0, 39] },
      ],
    ],
  },
  3: { top: 8, rowGap: 8, rows: rowsOf([2, 1], [60, 60], [55, 55]) },
  4: { top: 12, rowGap: 8, rows: rowsOf([2, 2], [60, 60], [55, 55]) },
};
