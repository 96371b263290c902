import {
  ANIMATION_STATUS,
  type GestureEventHandlerCallbackType,
  useBottomSheetInternal,
  useGestureEventsHandlersDefault,
} from '@gorhom/bottom-sheet';
import { useMemo } from 'react';
import { useSharedValue } from 'react-native-reanimated';

/**
 * The library's dragging, but a sheet that slides away cannot be caught and pushed back up.
 * It would stay over the app, where nothing closes it any more.
 */
export function useDragUnlessLeaving() {
  const { handleOnStart, handleOnChange, handleOnEnd, handleOnFinalize } = useGestureEventsHandlersDefault();
  const { animatedAnimationState } = useBottomSheetInternal();
  const isLeaving = useSharedValue(false);

  return useMemo(() => {
    const unlessLeaving =
      (handle: GestureEventHandlerCallbackType): GestureEventHandlerCallbackType =>
      (source, event) => {
        'worklet';
        const { status, nextIndex } = animatedAnimationState.get();
        if (status === ANIMATION_STATUS.RUNNING && nextIndex === -1) isLeaving.set(true);
        if (!isLeaving.get()) handle(source, event);
      };
    return {
      handleOnStart: unlessLeaving(handleOnStart),
      handleOnChange: unlessLeaving(handleOnChange),
      handleOnEnd: unlessLeaving(handleOnEnd),
      handleOnFinalize,
    };
  }, [handleOnStart, handleOnChange, handleOnEnd, handleOnFinalize, animatedAnimationState, isLeaving]);
}
