export interface Row {
  measure: string;
  value: number;
  /** The most that `value` may be. */
  budget: number;
  unit?: '×' | ' MB';
  detail?: string;
}

/** By nearest rank, so it is always one of the samples. */
export function percentile(samples: number[], share: number) {
  const sorted = samples.toSorted((one, other) => one - other);
  return sorted[Math.ceil(share * sorted.length) - 1] ?? Number.NaN;
}

export const median = (samples: number[]) => percentile(samples, 0.5);

export const ms = (time: number) => `${Math.round(time)} ms`;

export const megabytes = (bytes: number) => bytes / 1e6;

/** A row for the ratio of two figures that each run has measured. */
export function ratioRow(measure: string, budget: number, pairs: [number, number][], format = ms): Row {
  const sides = [median(pairs.map(([one]) => one)), median(pairs.map(([, other]) => other))];
  const value = median(pairs.map(([one, other]) => one / other));
  return { measure, value, budget, unit: '×', detail: sides.map(format).join(' against ') };
}

/** A row for things that must not be there. Each run lists those it found. */
export function noneRow(measure: string, runs: string[][], scope: string): Row {
  const found = [...new Set(runs.flat())];
  const value = median(runs.map(({ length }) => length));
  return { measure, value, budget: 0, detail: value > 0 ? found.join('; ') : scope };
}

export const isMet = ({ value, budget }: Row) => value <= budget;

/** As Markdown, for `docs/performance.md`. */
export function table(rows: Row[]) {
  const head = ['Measure', 'Median', 'Budget', 'Result', 'Detail'];
  const body = rows.map((row) => {
    const { measure, value, budget, unit = '', detail = '' } = row;
    const figure = value.toFixed(unit ? 2 : 0);
    return [measure, figure + unit, budget + unit, isMet(row) ? 'met' : 'MISSED', detail];
  });
  const widths = head.map((_, column) =>
    Math.max(...[head, ...body].map((cells) => cells[column]?.length ?? 0)),
  );
  const rule = widths.map((width) => '-'.repeat(width));
  const line = (cells: string[]) =>
    `| ${cells.map((cell, at) => cell.padEnd(widths[at] ?? 0)).join(' | ')} |`;
  return [head, rule, ...body].map(line).join('\n');
}
