import { placePopover } from './placement';

test.each([
  ['centred under its anchor', { x: 190, y: 100 }, { left: 100, top: 128 }],
  ['kept inside the right edge', { x: 360, y: 100 }, { left: 182, top: 128 }],
  ['above an anchor at the foot of the screen', { x: 0, y: 800 }, { left: 8, top: 692 }],
])('a pop-over is %s', (_, at, place) => {
  const anchor = { ...at, width: 20, height: 20 };
  expect(placePopover(anchor, { width: 200, height: 100 }, { width: 390, height: 844 })).toEqual(place);
});
