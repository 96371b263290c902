/*
 * Keeps the position and zoom of a photo behind a fixed frame, in two forms. Shared values follow
 * the fingers on the UI thread, and React state holds the last placement at rest, from which
 * `rect` is worked out. Measuring the photo sets both; after that, each gesture changes the shared
 * values and, on release, `settle` corrects the placement and stores it.
 */
import { useEffect, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useStableCallback } from '@/hooks/useStableCallback';
import { imageSize, type PixelSize } from '@/platform/imageEditor';
import { centredPlacement, coveringSize, type Placement, settlePlacement, visibleRect } from '@/utils/crop';

interface CropOptions {
  uri: string;
  frame: PixelSize;
  maxScale?: number;
  initialScale?: number;
}

export type Crop = ReturnType<typeof useCrop>;

/** A photo that is dragged and pinched behind a `CropFrame`. `rect` is what the frame shows, for `cropImage`. */
export function useCrop({ uri, frame, maxScale = 2, initialScale = 1 }: CropOptions) {
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const scale = useSharedValue(1);
  const [settled, setSettled] = useState<{
    uri: string;
    photo: PixelSize;
    placement: Placement;
    isMoved?: boolean;
  }>();
  // Holds the location rather than a flag, so a new photo does not start out as failed.
  const [unreadable, setUnreadable] = useState<string>();
  // After a change of `uri` the old photo's state is ignored until the new one is measured.
  const current = settled?.uri === uri ? settled : undefined;

  // Callers may build `frame` anew on each render; depending on the two numbers keeps the effect
  // from measuring again and undoing the user's placement.
  const { width, height } = frame;
  useEffect(() => {
    let isCurrent = true;
    imageSize(uri).then(
      (photo) => {
        // A slow answer for an earlier photo or frame must not overwrite the present one.
        if (!isCurrent) return;
        const placement = { ...centredPlacement({ photo, frame: { width, height } }), scale: initialScale };
        x.set(placement.x);
        y.set(placement.y);
        scale.set(placement.scale);
        setSettled({ uri, photo, placement });
      },
      () => setUnreadable(uri),
    );
    return () => {
      isCurrent = false;
    };
  }, [uri, width, height, initialScale, x, y, scale]);

  // Parts left out of `wanted` keep their last settled value, so `zoomTo` can pass the zoom alone.
  // The state gets the final placement at once, while the springs are still moving towards it.
  const settle = useStableCallback((wanted: Partial<Placement>) => {
    if (!current) return;
    const placement = settlePlacement(
      { photo: current.photo, frame },
      { ...current.placement, ...wanted },
      maxScale,
    );
    x.set(withSpring(placement.x));
    y.set(withSpring(placement.y));
    scale.set(withSpring(placement.scale));
    setSettled({ ...current, placement, isMoved: true });
  });

  // Gesture callbacks run on the UI thread, but `settle` sets React state, so the call is handed
  // over to the JS thread.
  const release = () => {
    'worklet';
    scheduleOnRN(settle, { x: x.get(), y: y.get(), scale: scale.get() });
  };
  const drag = Gesture.Pan()
    .maxPointers(1)
    .onChange(({ changeX, changeY }) => {
      // The offsets apply before the zoom, so this keeps the photo under the finger.
      x.set(x.get() + changeX / scale.get());
      y.set(y.get() + changeY / scale.get());
    })
    .onEnd(release);
  // `scaleChange` is the factor since the last event: a zoom of 1.5 and a change of 1.2 give 1.8.
  // `maxScale` plays no part until the release.
  const pinch = Gesture.Pinch()
    .onChange(({ scaleChange }) => scale.set(scale.get() * scaleChange))
    .onEnd(release);

  return {
    uri,
    frame,
    live: { x, y, scale },
    gesture: Gesture.Simultaneous(drag, pinch),
    /** Undefined until the photo is measured, like `rect`. */
    drawn: current && coveringSize({ photo: current.photo, frame }),
    rect: current && visibleRect({ photo: current.photo, frame }, current.placement),
    /** The zoom at which the photo has come to rest. */
    scale: current?.placement.scale ?? initialScale,
    isMoved: Boolean(current?.isMoved),
    failed: unreadable === uri,
    zoomTo: (next: number) => settle({ scale: next }),
  };
}
