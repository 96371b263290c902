import { calculateRatioByWidthHeigth } from './aspectRatio';

test.each([
  [1920, 1080, '16 / 9'],
  [7, 3, '7 / 3'],
  [300, 0, '300 / 0'],
])('%i by %i reads "%s"', (width, height, ratio) => {
  expect(calculateRatioByWidthHeigth(width, height)).toBe(ratio);
});
