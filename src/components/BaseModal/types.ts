import type { BottomSheetModalProps } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import type { ScrollViewProps, StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { ButtonType } from '../GlobalButton/buttonLooks';

/** Each call is safe at any moment: closing a closed sheet, or presenting an open one, does nothing. */
export interface SheetHandle {
  present(): void;
  close(): void;
  dismiss(): void;
}

export interface SheetHeaderParams {
  title?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  titleBackgroundStyle?: StyleProp<ViewStyle>;
  iconColor?: string;
  useHtml?: boolean;
  /** Cuts an HTML title after its first paragraph. Default: true. */
  withEllipsis?: boolean;
}

export interface SheetButtonParams {
  labelButton: string;
  typeButton?: ButtonType;
  onPress?: () => void;
  disabled?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

export interface SheetContentProps
  extends Pick<
    ScrollViewProps,
    | 'stickyHeaderIndices'
    | 'showsVerticalScrollIndicator'
    | 'keyboardShouldPersistTaps'
    | 'automaticallyAdjustKeyboardInsets'
    | 'bounces'
  > {
  /** A "v2" sheet always scrolls, and its header scrolls with the content. */
  type?: 'bottom' | 'v2';
  children?: ReactNode;
  /** Takes the height of the content, in place of `snapList`. */
  enableDynamicSizing?: boolean;
  /** The close icon only calls this. A backdrop press closes the sheet and then calls it. */
  onClose?: () => void;
  headerParams?: SheetHeaderParams;
  headerSection?: ReactNode;
  buttonParams?: SheetButtonParams | null;
  /** Replaces the `buttonParams` button. */
  footerButton?: () => ReactNode;
  /** Floats over the content, `bottomInset` above the sheet's bottom edge. */
  footerComponent?: ReactNode;
  bottomInset?: number;
  isLoading?: boolean;
  withToast?: boolean;
  toastPosition?: 'top' | 'bottom';
  scrollable?: boolean;
  scrollViewcontentContainerStyle?: StyleProp<ViewStyle>;
  /** Stops the scrolling and adds a gap for the header and one for the button. */
  mockedPaddingToModal?: boolean;
  isHideButtonSpacer?: boolean;
  bottomSafeAreaHeight?: boolean;
}

type SheetSettings = Pick<
  BottomSheetModalProps,
  | 'snapPoints'
  | 'topInset'
  | 'handleStyle'
  | 'handleIndicatorStyle'
  | 'handleComponent'
  | 'backgroundStyle'
  | 'enableContentPanningGesture'
  | 'enableHandlePanningGesture'
  | 'enableOverDrag'
  | 'maxDynamicContentSize'
>;

export interface BaseModalProps extends SheetContentProps, SheetSettings {
  innerRef: Ref<SheetHandle>;
  /** Read at the first render only. */
  snapList?: (string | number)[];
  disablePandown?: boolean;
  disableBackdropPress?: boolean;
  disableHardwareBackPress?: boolean;
  applyKeyboardAvoidingView?: boolean;
  /** Called once the sheet has opened, and after each move to another snap point. */
  onOpen?: () => void;
  /** Called once the sheet has gone, however it was closed. */
  onDismiss?: () => void;
}
