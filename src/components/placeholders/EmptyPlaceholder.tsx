import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { type IconComponent, svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_FAMILY, touchSlop } from '@/theme';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';
import type { TextType } from '../Text/textTypes';
import { DefaultChild, type DefaultChildProps } from './DefaultChild';

export interface EmptyPlaceholderProps extends DefaultChildProps {
  icon?: IconComponent;
  iconWidth?: number;
  iconHeight?: number;
  spacerHeight?: number;
  labelType?: TextType;
  /** Draws title, notes and a filled button in place of `children` or the plain label. */
  useDefaultChild?: boolean;
  /** The label of a text button at the bottom. */
  button?: string;
  buttonlabelType?: TextType;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function EmptyPlaceholder({
  icon = svgIcons.EMPTY_PLACEHOLDER_SEARCH,
  iconWidth = 70.97,
  iconHeight = 78.69,
  spacerHeight = 26.02,
  label = t('EMPTY_PLACEHOLDER_NOTES'),
  labelType = 'filterLabel',
  useDefaultChild,
  button,
  buttonlabelType,
  children,
  style,
  ...content
}: EmptyPlaceholderProps) {
  const plainLabel = (
    <Text type={labelType} style={[styles.label, content.labelStyle]}>
      {label}
    </Text>
  );

  return (
    <View style={[styles.container, style]}>
      <Icon
        xml={icon}
        width={iconWidth}
        height={iconHeight}
        style={{ marginBottom: CustomSpacing(spacerHeight) }}
      />
      {useDefaultChild ? <DefaultChild {...content} label={label} /> : (children ?? plainLabel)}
      {button ? (
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={touchSlop(44, 32)}
          style={styles.textButton}
          onPress={() => content.onPress?.()}
        >
          <Text
            type={buttonlabelType}
            style={[styles.textButtonLabel, !useDefaultChild && content.buttonStyle]}
          >
            {button}
          </Text>
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', top: CustomSpacing(50) },
  label: { fontFamily: FONT_FAMILY.LATO_REGULAR, color: Colors.CHARCOAL_400, textAlign: 'center' },
  textButton: { padding: CustomSpacing(8) },
  textButtonLabel: { color: Colors.BUTTON_RED },
});
