import { BottomSheetScrollView, BottomSheetView } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { useMeasuredHeight } from '@/hooks/useMeasuredHeight';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { LoadingOverlay } from '../LoadingOverlay/LoadingOverlay';
import { Spacer } from '../Spacer/Spacer';
import { SheetButton } from './SheetButton';
import { SheetHeader } from './SheetHeader';
import { SheetToasts } from './SheetToasts';
import type { SheetContentProps } from './types';

export function SheetContent({
  type = 'bottom',
  children,
  enableDynamicSizing,
  onClose,
  headerParams,
  headerSection,
  buttonParams,
  footerButton,
  footerComponent,
  bottomInset = 20,
  isLoading = false,
  withToast = true,
  toastPosition = 'top',
  scrollable,
  scrollViewcontentContainerStyle,
  mockedPaddingToModal,
  isHideButtonSpacer,
  bottomSafeAreaHeight,
  ...scrollProps
}: SheetContentProps) {
  const isV2 = type === 'v2';
  const [headerHeight, measuredHeader] = useMeasuredHeight();
  const [topHeight, measuredTop] = useMeasuredHeight();
  const [buttonHeight, measuredButton] = useMeasuredHeight();

  const top = (
    <View {...measuredTop} style={isV2 && styles.opaque}>
      <View {...measuredHeader}>
        {headerParams && <SheetHeader {...headerParams} compact={!isV2} onClose={onClose} />}
      </View>
      {headerSection}
    </View>
  );
  const button = (
    <View {...measuredButton}>
      {footerButton ? footerButton() : buttonParams && <SheetButton {...buttonParams} />}
    </View>
  );

  function scrollingBody() {
    const mockedGaps = mockedPaddingToModal ? [headerParams, buttonParams].filter(Boolean).length * 64 : 0;
    const endGap = CustomSpacing(mockedGaps + (isV2 && buttonParams && !isHideButtonSpacer ? 48 : 0));
    // The library makes a sheet as high as its scroll content. So that content has spacers as high as the fixed
    // header and button, and the scroll view extends behind both, where it is clipped.
    const above = enableDynamicSizing && !isV2 ? topHeight : 0;
    const below = enableDynamicSizing ? buttonHeight : 0;
    return (
      <>
        {!isV2 && top}
        <View testID="sheet-body" style={styles.window}>
          <View style={[styles.reach, { top: -above, bottom: -below }]}>
            <BottomSheetScrollView
              {...scrollProps}
              alwaysBounceVertical={false}
              scrollEnabled={!mockedPaddingToModal}
              stickyHeaderIndices={scrollProps.stickyHeaderIndices?.map((index) =>
                above > 0 ? index + 1 : index,
              )}
              contentContainerStyle={scrollViewcontentContainerStyle}
            >
              {isV2 ? top : above > 0 && <Spacer height={above} />}
              {children}
              {below + endGap > 0 && <Spacer height={below + endGap} />}
            </BottomSheetScrollView>
          </View>
        </View>
        {button}
      </>
    );
  }

  function fixedBody() {
    const Body = enableDynamicSizing ? BottomSheetView : View;
    return (
      <Body style={!enableDynamicSizing && Layout.flex}>
        {top}
        {children}
        {button}
        {bottomSafeAreaHeight && <Spacer bottomSafeAreaHeight />}
      </Body>
    );
  }

  return (
    <>
      {isV2 || scrollable ? scrollingBody() : fixedBody()}
      {footerComponent ? (
        <View style={[styles.footer, { bottom: bottomInset }]}>{footerComponent}</View>
      ) : null}
      <LoadingOverlay full show={isLoading} />
      {withToast && toastPosition === 'bottom' && <SheetToasts below={headerHeight} />}
    </>
  );
}

const styles = StyleSheet.create({
  opaque: { backgroundColor: Colors.WHITE },
  window: { flex: 1, overflow: 'hidden' },
  reach: { position: 'absolute', left: 0, right: 0 },
  footer: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
});
