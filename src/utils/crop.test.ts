import { centredPlacement, type Placement, settlePlacement, visibleRect } from './crop';

const geometry = { photo: { width: 1080, height: 1920 }, frame: { width: 328, height: 780 / 1.91 } };

test.each<[string, Partial<Placement>, rect: number[]]>([
  ['untouched', {}, [0, 288, 1080, 1345]],
  ['zoomed', { scale: 1.5 }, [180, 512, 720, 896]],
  ['zoomed past the limit', { scale: 3 }, [270, 624, 540, 672]],
  ['shrunk', { scale: 0.4 }, [0, 288, 1080, 1345]],
  ['dragged past the top left', { x: 900, y: 900, scale: 2 }, [0, 0, 540, 672]],
  ['dragged past the bottom right', { x: -900, y: -900, scale: 2 }, [540, 1248, 540, 672]],
])('the cut of a photo %s', (_, gesture, expected) => {
  const settled = settlePlacement(geometry, { ...centredPlacement(geometry), ...gesture }, 2);
  const { x, y, width, height } = visibleRect(geometry, settled);
  expect([x, y, width, height].map((value) => Math.abs(Math.round(value)))).toEqual(expected);
});
