import { type BottomSheetBackdropProps, BottomSheetModal } from '@gorhom/bottom-sheet';
import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useLayoutEffect, useRef } from 'react';
import { Keyboard, Platform, StyleSheet } from 'react-native';
import { ReduceMotion } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStableCallback } from '@/hooks/useStableCallback';
import { onHardwareBack } from '@/platform/hardwareBack';
import { Colors, CustomSpacing } from '@/theme';
import { SheetBackdrop } from './SheetBackdrop';
import { SheetContent } from './SheetContent';
import { HandleBar, NOT_ADJUSTABLE, SheetBackground } from './SheetFrame';
import { WithTopToasts } from './SheetToasts';
import type { BaseModalProps } from './types';
import { useDragUnlessLeaving } from './useDragUnlessLeaving';
import { useLiveContent } from './useLiveContent';
import { useOwnerContexts } from './useOwnerContexts';

interface PresentedSheetProps extends Omit<BaseModalProps, 'innerRef' | 'onDismiss'> {
  isClosing: boolean;
  dismiss: () => void;
  onGone: () => void;
}

/** One presentation: slides in when mounted, and out once `isClosing` or unmounted. */
export function PresentedSheet({
  isClosing,
  dismiss,
  onGone,
  onOpen,
  snapList,
  snapPoints = snapList,
  topInset = 0,
  disablePandown,
  disableBackdropPress,
  disableHardwareBackPress,
  applyKeyboardAvoidingView = true,
  handleStyle,
  handleIndicatorStyle,
  handleComponent = HandleBar,
  backgroundStyle,
  enableContentPanningGesture,
  enableHandlePanningGesture,
  enableOverDrag,
  maxDynamicContentSize,
  ...content
}: PresentedSheetProps) {
  const { type = 'bottom', enableDynamicSizing = false, withToast = true, toastPosition = 'top' } = content;
  const sheet = useRef<BottomSheetModal>(null);
  const hasMoved = useRef(false);
  const insets = useSafeAreaInsets();
  const withOwnerContexts = useOwnerContexts();
  // An owner often resets its state as it closes the sheet, which must not show while it slides away.
  const body = useLiveContent(withOwnerContexts(<SheetContent {...content} />), isClosing);
  const gone = useStableCallback(onGone);
  const owner = useContext(NavigationContext);

  useLayoutEffect(() => {
    // Sheets lie above every screen, so one that a late answer opens would cover the page that she has gone on to.
    if (owner?.isFocused() === false) return void gone();
    // A sheet moves up only for a keyboard that opens after it. One that is up already would cover it.
    Keyboard.dismiss();
    sheet.current?.present();
    // A sheet that is unmounted before it starts to move would otherwise stay on the screen.
    return () => sheet.current?.dismiss();
  }, [owner, gone]);

  useEffect(() => {
    if (!isClosing) return;
    if (hasMoved.current) sheet.current?.dismiss();
    else gone();
  }, [isClosing, gone]);

  const closesOnBack = !isClosing && !(type === 'bottom' && disableHardwareBackPress);
  useEffect(() => {
    if (!closesOnBack) return;
    return onHardwareBack(() => {
      dismiss();
      return true;
    });
  }, [closesOnBack, dismiss]);

  // Nor may one left open cover the page that a link or a push opens.
  useEffect(() => owner?.addListener('blur', dismiss), [owner, dismiss]);

  const pressBackdrop = useStableCallback(() => {
    if (isClosing) return;
    if (disableBackdropPress) return sheet.current?.snapToIndex(0);
    Keyboard.dismiss();
    dismiss();
    content.onClose?.();
  });
  const backdrop = useCallback(
    (props: BottomSheetBackdropProps) => <SheetBackdrop {...props} onPress={pressBackdrop} />,
    [pressBackdrop],
  );

  const settle = useStableCallback((index: number) => {
    if (index === -1) return;
    // The library can still finish an opening during which it was told to dismiss the sheet.
    if (isClosing) sheet.current?.dismiss();
    else onOpen?.();
  });

  const staysUnderKeyboard =
    Platform.OS === 'android' &&
    type === 'bottom' &&
    content.scrollable &&
    applyKeyboardAvoidingView &&
    !enableDynamicSizing;

  return (
    <BottomSheetModal
      {...{ handleStyle, handleComponent, backgroundStyle, enableOverDrag, maxDynamicContentSize }}
      {...{ enableContentPanningGesture, enableHandlePanningGesture, enableDynamicSizing }}
      {...NOT_ADJUSTABLE}
      ref={sheet}
      stackBehavior="push"
      snapPoints={enableDynamicSizing ? undefined : snapPoints}
      topInset={enableDynamicSizing ? Math.max(topInset, insets.top) : topInset}
      enablePanDownToClose={!disablePandown}
      overrideReduceMotion={ReduceMotion.Never}
      keyboardBehavior={staysUnderKeyboard ? 'extend' : 'interactive'}
      keyboardBlurBehavior="restore"
      handleIndicatorStyle={[styles.handleBar, handleIndicatorStyle]}
      gestureEventsHandlersHook={useDragUnlessLeaving}
      backdropComponent={backdrop}
      backgroundComponent={SheetBackground}
      containerComponent={withToast && toastPosition === 'top' ? WithTopToasts : undefined}
      onAnimate={(_, toIndex) => {
        hasMoved.current = true;
        // Dragged away: from here on, `present` starts a new presentation.
        if (toIndex === -1) dismiss();
      }}
      onChange={settle}
      onDismiss={gone}
    >
      {body}
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  handleBar: { height: CustomSpacing(3), backgroundColor: Colors.BRIGHT_GRAY },
});
