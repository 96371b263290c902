import type { LayoutRectangle } from 'react-native';

type Size = Pick<LayoutRectangle, 'width' | 'height'>;

/** The canvas with a hole in it, for the even-odd rule. A radius of half the hole's side gives a circle. */
export function roundedRectangleSvgPath(
  canvas: Size,
  { x, y, width, height }: LayoutRectangle,
  radius: number,
) {
  const r = Math.min(radius, width / 2, height / 2);
  const [w, h] = [width - 2 * r, height - 2 * r];
  const turn = (dx: number, dy: number) => `a${r},${r} 0 0 1 ${dx},${dy}`;
  return `M0,0H${canvas.width}V${canvas.height}H0V0ZM${x + r},${y}h${w}${turn(r, r)}v${h}${turn(-r, r)}h${-w}${turn(-r, -r)}v${-h}${turn(r, -r)}Z`;
}

/** On the roomier side of the hole, and against the edge that the hole is nearer to. */
export function tooltipPlace(canvas: Size, hole: LayoutRectangle, gap: number) {
  const isBelow = hole.y + hole.height / 2 < canvas.height / 2;
  const offCentre = (hole.x + hole.width / 2) / canvas.width - 0.5;
  const side = offCentre < 0 ? 'flex-start' : 'flex-end';
  return {
    ...(isBelow ? { top: hole.y + hole.height + gap } : { bottom: canvas.height - hole.y + gap }),
    alignItems: Math.abs(offCentre) < 0.1 ? 'center' : side,
  } as const;
}
