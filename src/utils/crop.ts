import type { PixelRect, PixelSize } from '@/platform/imageEditor';

/** A photo behind a frame: moved by `x` and `y`, then scaled with the frame about the frame's centre. */
export interface Placement {
  x: number;
  y: number;
  scale: number;
}

export interface CropGeometry {
  /** In source pixels. */
  photo: PixelSize;
  /** In layout units. */
  frame: PixelSize;
}

const clamp = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

/** The smallest size at which the photo covers the frame. */
export function coveringSize({ photo, frame }: CropGeometry): PixelSize {
  const zoom = Math.max(frame.width / photo.width, frame.height / photo.height);
  return { width: photo.width * zoom, height: photo.height * zoom };
}

export function centredPlacement(geometry: CropGeometry): Placement {
  const drawn = coveringSize(geometry);
  return {
    x: (geometry.frame.width - drawn.width) / 2,
    y: (geometry.frame.height - drawn.height) / 2,
    scale: 1,
  };
}

/** What the zoom pushes out of sight on each side of the frame. */
const hiddenMargin = (side: number, scale: number) => (side * scale - side) / (2 * scale);

/** The nearest placement within the zoom limits that leaves no part of the frame empty. */
export function settlePlacement(geometry: CropGeometry, placement: Placement, maxScale: number): Placement {
  const drawn = coveringSize(geometry);
  const scale = clamp(placement.scale || 1, 1, maxScale);
  const bound = (offset: number, side: keyof PixelSize) => {
    const margin = hiddenMargin(geometry.frame[side], scale);
    return clamp(offset || 0, geometry.frame[side] - drawn[side] - margin, margin);
  };
  return { x: bound(placement.x, 'width'), y: bound(placement.y, 'height'), scale };
}

/** The part of the photo that the frame shows at a settled placement, in source pixels. */
export function visibleRect(geometry: CropGeometry, { x, y, scale }: Placement): PixelRect {
  const { photo, frame } = geometry;
  const density = photo.width / coveringSize(geometry).width;
  return {
    x: (hiddenMargin(frame.width, scale) - x) * density,
    y: (hiddenMargin(frame.height, scale) - y) * density,
    width: (frame.width / scale) * density,
    height: (frame.height / scale) * density,
  };
}
