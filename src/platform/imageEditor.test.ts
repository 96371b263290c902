import { insideOf } from './imageEditor';

test.each([
  [
    { x: 10.4, y: 20.6, width: 99.5, height: 50.2 },
    { x: 10, y: 21, width: 100, height: 50 },
  ],
  [
    { x: -3, y: 251, width: 100, height: 50 },
    { x: 0, y: 250, width: 100, height: 50 },
  ],
  [
    { x: 5, y: 5, width: 900, height: 0 },
    { x: 0, y: 5, width: 400, height: 1 },
  ],
])('the cut %j of a 400 by 300 picture becomes %j', (rect, expected) => {
  expect(insideOf({ width: 400, height: 300 }, rect)).toEqual(expected);
});
