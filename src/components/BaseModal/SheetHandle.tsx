import { BottomSheetHandle, type BottomSheetHandleProps } from '@gorhom/bottom-sheet';

/** By itself the library calls a sheet and its handle adjustable, which hides a sheet's own controls from a screen reader. */
export const NOT_ADJUSTABLE = {
  accessible: false,
  accessibilityRole: null,
  accessibilityLabel: null,
  accessibilityHint: null,
} as const;

/** For fingers only: a screen reader closes a sheet by its button. */
export const SheetHandle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle {...props} {...NOT_ADJUSTABLE} />
);
