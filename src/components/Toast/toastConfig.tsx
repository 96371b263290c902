import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { ToastConfigParams } from 'react-native-toast-message';
import { images, svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { unlessDoubleTap } from '@/utils/doubleTap';
import type { ToastExtras, ToastOptions } from '@/utils/toast';
import { IconButton } from '../icons/IconButton';
import { Text } from '../Text/Text';
import { ToastCard } from './ToastCard';

/** Stands in for the `onPress` of a toast that has none. */
export const NO_UNDO = () => {};

type Layout = (toast: ToastConfigParams<ToastExtras>) => ReactNode;

export const toastConfig: Record<NonNullable<ToastOptions['type']>, Layout> = {
  success: ({ isVisible, text1 = '', props }) => (
    <ToastCard isVisible={isVisible} picture={images.TOAST_SUCCESS} style={props.customStyle}>
      <Text type="textBaseSmall" style={[styles.text, styles.wideGap]}>
        {t(text1)}
      </Text>
    </ToastCard>
  ),

  error: ({ isVisible, text1 = '' }) => (
    <ToastCard isVisible={isVisible} picture={images.TOAST_ERROR}>
      <Text type="smallBlack" style={[styles.text, styles.wideGap]}>
        {t(text1)}
      </Text>
    </ToastCard>
  ),

  successWithClose: ({ isVisible, text1 = '', props: { customText1 }, hide }) => (
    <ToastCard isVisible={isVisible} picture={images.TOAST_SUCCESS}>
      <Text type="textBaseSmall" style={styles.text}>
        {t(text1)}
        {customText1 ? (
          <>
            "<Text type="textBaseSmallBold">{customText1}</Text>"
          </>
        ) : null}
      </Text>
      <IconButton
        accessibilityLabel={t('Close')}
        iconSource={svgIcons.CLOSE_ICON}
        width={14}
        height={14}
        fill={Colors.CHARCOAL_400}
        spacerSize={CustomSpacing(16)}
        onPress={hide}
      />
    </ToastCard>
  ),

  successWithUndo: ({ isVisible, text1 = '', onPress, hide }) => (
    <ToastCard isVisible={isVisible} picture={images.TOAST_SUCCESS} style={styles.undoCard}>
      <Text type="textBaseSmall" style={[styles.text, styles.undoText]}>
        {t(text1)}
      </Text>
      {onPress !== NO_UNDO && (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.undo}
          onPress={unlessDoubleTap(() => {
            onPress();
            hide();
          })}
        >
          <Text type="textBaseSmallBold" style={styles.undoLabel}>
            {t('UNDO')}
          </Text>
        </TouchableOpacity>
      )}
    </ToastCard>
  ),
};

const styles = StyleSheet.create({
  text: { flex: 1, margin: CustomSpacing(8) },
  wideGap: { marginLeft: CustomSpacing(16) },
  undoCard: { boxShadow: `0 2px 4px ${Colors.BLACK_NEUTRAL_900}40` },
  undoText: { fontSize: CustomSpacing(11.4) },
  undo: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: CustomSpacing(8) },
  undoLabel: { color: Colors.BUTTON_RED },
});
