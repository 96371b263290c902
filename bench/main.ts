/*
 * Takes the measures named on the command line, or the whole list if none is named, one after
 * another on a shared Lab. Progress goes to stderr and the final table to stdout. The exit code is
 * 0 only if every row meets its budget.
 */
import { Lab } from './Lab';
import { bundles } from './measures/bundles';
import { heap } from './measures/heap';
import { launch, modules } from './measures/launch';
import { leftovers } from './measures/leftovers';
import { grid, reviews } from './measures/lists';
import { bagCount, countdowns } from './measures/redraws';
import { slow } from './measures/slow';
import { still } from './measures/still';
import { taps, work } from './measures/taps';
import { isMet, type Row, table } from './report';

/**
 * The keys are the names accepted as arguments, and their order here decides the order of running,
 * whatever order the arguments have.
 */
const MEASURES: Record<string, (lab: Lab) => Promise<Row[]>> = {
  bundles,
  modules,
  bagCount,
  countdowns,
  reviews,
  heap,
  leftovers,
  still,
  slow,
  launch,
  work,
  taps,
  grid,
};

/** A measure that breaks counts as missed, and the others are still taken. */
function unmeasured(measure: string, error: unknown): Row[] {
  console.error(error);
  // Any comparison with NaN is false, so a test such as value <= budget fails even for a budget of
  // 0.
  return [{ measure, value: Number.NaN, budget: 0, detail: 'could not be measured' }];
}

async function bench(chosen: string[]) {
  const names = Object.keys(MEASURES);
  const unknown = chosen.find((name) => !names.includes(name));
  if (unknown) throw new Error(`There is no measure "${unknown}". Choose among: ${names.join(', ')}.`);

  const lab = new Lab();
  const rows: Row[] = [];
  try {
    for (const [name, measure] of Object.entries(MEASURES)) {
      if (chosen.length > 0 && !chosen.includes(name)) continue;
      console.error(`${Math.round(process.uptime())} s: ${name}`);
      const measured = await measure(lab).catch((error) => unmeasured(name, error));
      for (const row of measured)
        console.error(`  ${row.measure}: ${row.value.toFixed(2)} ${row.detail ?? ''}`);
      rows.push(...measured);
    }
  } finally {
    await lab.close();
  }
  console.log(`\n${table(rows)}`);
  // Setting the code instead of calling process.exit lets pending output be written first.
  process.exitCode = rows.every(isMet) ? 0 : 1;
}

bench(process.argv.slice(2)).catch((error) => {
  console.error(error);
  process.exitCode = 1;
});
