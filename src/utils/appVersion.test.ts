import { dueUpdate } from './appVersion';

test.each([
  ['1.9.0', '1.9.0', true],
  ['1.10.0', '1.9.0', true],
  ['1.9.0', '1.10.0', false],
  ['2', '2.0.0', true],
  ['2.0', '2.0.1', false],
  ['', '1.0.0', false],
])('a record for %p, with %p running, is due: %p', (version, running, isDue) => {
  expect(dueUpdate([{ version }], running)).toEqual(isDue ? { version } : undefined);
});
