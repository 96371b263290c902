import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import type { IconComponent } from '@/assets';
import { toggleState } from '@/platform/toggleState';
import { Colors, CustomSpacing, FONT_FAMILY, Layout } from '@/theme';
import { capitalizeFirstLetter } from '@/utils/text';
import { Icon } from '../icons/Icon';
import { HStack } from '../Stack/Stack';
import { Text } from '../Text/Text';
import { BUTTON_SIZES, BUTTON_TYPES, type ButtonSize, type ButtonType } from './buttonLooks';

export interface GlobalButtonProps extends Omit<TouchableOpacityProps, 'style' | 'onPress'> {
  label?: string;
  /** By default the label is lower-cased after its first letter. */
  isCapitalize?: boolean;
  type?: ButtonType;
  size?: ButtonSize;
  onPress?: () => void;
  icon?: IconComponent;
  rightIcon?: boolean;
  iconFill?: string;
  disabledIcon?: IconComponent;
  disabledIconFill?: string;
  iconWidth?: number;
  iconHeight?: number;
  iconGap?: number;
  flex?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /** Turns a spinner beside the label. It blocks no press: its owner knows which second one is a mistake. */
  busy?: boolean;
  /** For a button that stays on, such as a filter's. */
  isOn?: boolean;
  /** Replaces the label of a button without an icon. */
  children?: ReactNode;
}

export function GlobalButton({
  label,
  isCapitalize = true,
  type = 'primary',
  size = 'large32',
  disabled = false,
  onPress,
  icon,
  rightIcon,
  iconFill,
  disabledIcon,
  disabledIconFill,
  iconWidth = 18,
  iconHeight = 18,
  iconGap = 8,
  flex,
  buttonStyle,
  labelStyle,
  busy = false,
  isOn,
  children,
  ...touchable
}: GlobalButtonProps) {
  const { box: sizeStyle, fontSize, hitSlop } = BUTTON_SIZES[size];
  const { box: typeStyle, color } = BUTTON_TYPES[type];
  const greyedOut = disabled && !icon;

  const text = (
    <Text style={[styles.label, { fontSize, color }, labelStyle, greyedOut && styles.greyedOutLabel]}>
      {isCapitalize ? capitalizeFirstLetter(label) : label}
    </Text>
  );

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={busy}
      hitSlop={hitSlop}
      {...toggleState(isOn)}
      {...touchable}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[
        styles.button,
        sizeStyle,
        typeStyle,
        flex && Layout.flex,
        buttonStyle,
        greyedOut && styles.greyedOut,
      ]}
    >
      {icon || busy ? (
        <HStack
          gap={CustomSpacing(rightIcon ? 8 : iconGap)}
          style={[Layout.flexCenterMid, rightIcon && styles.reversed]}
        >
          {busy ? (
            <ActivityIndicator
              aria-hidden
              color={color}
              style={{ width: CustomSpacing(iconWidth), height: CustomSpacing(iconHeight) }}
            />
          ) : (
            icon && (
              <Icon
                xml={(disabled && disabledIcon) || icon}
                fill={disabled ? disabledIconFill : iconFill}
                width={iconWidth}
                height={iconHeight}
              />
            )
          )}
          {text}
        </HStack>
      ) : (
        (children ?? text)
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { justifyContent: 'center', borderRadius: 4, paddingHorizontal: CustomSpacing(8) },
  label: { fontFamily: FONT_FAMILY.LATO_BOLD, textAlign: 'center', includeFontPadding: false },
  reversed: { flexDirection: 'row-reverse' },
  greyedOut: { backgroundColor: Colors.NEUTRAL_300, borderWidth: 0 },
  greyedOutLabel: { color: Colors.WHITE },
});
