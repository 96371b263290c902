const greatestCommonDivisor = (a: number, b: number): number => (b ? greatestCommonDivisor(b, a % b) : a);

/** 1920 by 1080 reads "16 / 9", as the `aspectRatio` style takes it. */
export function calculateRatioByWidthHeigth(width: number, height: number) {
  const divisor = height > 1 ? greatestCommonDivisor(width, height) : 1;
  return `${width / divisor} / ${height / divisor}`;
}
