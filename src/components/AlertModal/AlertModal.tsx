import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { type IconComponent, svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE } from '@/theme';
import { Icon } from '../icons/Icon';
import { IconButton } from '../icons/IconButton';
import { Overlay } from '../Overlay/Overlay';
import { Text } from '../Text/Text';
import { AlertButtons, type AlertButtonsProps } from './AlertButtons';

export interface AlertModalProps extends AlertButtonsProps {
  isVisible: boolean;
  /** The back button, the cross, and the second button when there is no `onCancel`. */
  onRequestClose: () => void;
  title?: string;
  showTitleInUpperCase?: boolean;
  /** Cannot change the title's face, size or letter spacing; `moreTitleStyle` can. */
  titleStyle?: StyleProp<TextStyle>;
  moreTitleStyle?: StyleProp<TextStyle>;
  message?: string;
  messageStyle?: StyleProp<TextStyle>;
  /** Replaces the message. */
  children?: ReactNode;
  image?: IconComponent;
  showCrossIcon?: boolean;
  crossIconColor?: string;
  crossIconSize?: number;
  /** The card. */
  container?: StyleProp<ViewStyle>;
  /** The dimmed layer around it. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** Never hides itself: the caller owns `isVisible`. */
export function AlertModal({
  isVisible,
  onRequestClose,
  onCancel = onRequestClose,
  title,
  showTitleInUpperCase = true,
  titleStyle = styles.black,
  moreTitleStyle,
  message,
  messageStyle = styles.black,
  children,
  image,
  showCrossIcon,
  crossIconColor = Colors.CHARCOAL_600,
  crossIconSize = 18,
  container,
  containerStyle,
  ...buttons
}: AlertModalProps) {
  return (
    <Overlay isVisible={isVisible} style={containerStyle} onRequestClose={onRequestClose}>
      <View style={[styles.card, container]}>
        <View style={styles.titleRow}>
          {title ? (
            <Text role="heading" style={[titleStyle, styles.title, moreTitleStyle]}>
              {showTitleInUpperCase ? title.toUpperCase() : title}
            </Text>
          ) : null}
          {showCrossIcon && (
            <IconButton
              accessibilityLabel={t('Close')}
              iconSource={svgIcons.CLOSE_ICON}
              width={crossIconSize}
              height={crossIconSize}
              fill={crossIconColor}
              onPress={onRequestClose}
            />
          )}
        </View>
        <View>
          {image && <Icon xml={image} width={73} height={74} style={styles.image} />}
          {children ?? <Text style={messageStyle}>{message}</Text>}
        </View>
        <AlertButtons {...buttons} onCancel={onCancel} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '95%',
    gap: CustomSpacing(16),
    padding: CustomSpacing(16),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.WHITE,
  },
  titleRow: { flexDirection: 'row', justifyContent: 'flex-end', gap: CustomSpacing(8) },
  title: {
    flex: 1,
    fontFamily: FONT_FAMILY.LATO_BOLD,
    fontSize: FONT_SIZE.regular,
    letterSpacing: CustomSpacing(1.5),
  },
  black: { color: Colors.BLACK },
  image: { alignSelf: 'center', marginVertical: CustomSpacing(24) },
});
