import { type Ref, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { type IconComponent, svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE, Layout } from '@/theme';
import { BaseTextInput } from '../BaseTextInput/BaseTextInput';
import { Icon } from '../icons/Icon';
import { IconButton } from '../icons/IconButton';

export interface SimpleSearchBarProps extends Omit<TextInputProps, 'style' | 'onPress'> {
  ref?: Ref<TextInput>;
  /** Every edit, and the empty text after `clear`. */
  onKeywordChange?: (keyword: string) => void;
  /** The clear button was pressed. */
  clear?: () => void;
  /** A finger pressed into the input. */
  onPress?: () => void;
  /** Null draws none. */
  searchIcon?: IconComponent | null;
  searchIconColor?: string;
  searchIconSize?: number;
  /** Shows the clear button before anything is typed. A `value` from outside does not. */
  showCrossButton?: boolean;
  hideCrossIcon?: boolean;
  /** The whole bar. */
  style?: StyleProp<ViewStyle>;
  /** The input's container. */
  inputStyle?: StyleProp<ViewStyle>;
  textInputCustomeStyle?: StyleProp<TextStyle>;
}

export function SimpleSearchBar({
  onKeywordChange,
  clear,
  onPress,
  searchIcon = svgIcons.SEARCH_ICON,
  searchIconColor = Colors.CHARCOAL_500,
  searchIconSize = 18,
  showCrossButton,
  hideCrossIcon,
  style,
  inputStyle,
  textInputCustomeStyle,
  placeholderTextColor = Colors.CHARCOAL_400,
  ...input
}: SimpleSearchBarProps) {
  const [keyword, setKeyword] = useState('');

  function change(text: string) {
    setKeyword(text);
    onKeywordChange?.(text);
  }

  // Watches the press without taking it; the input's own `onPressIn` is unknown to browsers.
  function notePress() {
    onPress?.();
    return false;
  }

  return (
    <View style={[styles.bar, style]}>
      {searchIcon && (
        <Icon xml={searchIcon} width={searchIconSize} height={searchIconSize} fill={searchIconColor} />
      )}
      <View style={[Layout.flex, inputStyle]} onStartShouldSetResponderCapture={notePress}>
        <BaseTextInput
          role="searchbox"
          accessibilityLabel={input.placeholder ?? t('Search')}
          autoCorrect={false}
          enterKeyHint="search"
          placeholderTextColor={placeholderTextColor}
          value={keyword}
          style={[styles.input, textInputCustomeStyle]}
          onChangeText={change}
          {...input}
        />
      </View>
      {!hideCrossIcon && (keyword !== '' || showCrossButton) && (
        <IconButton
          accessibilityLabel={t('Clear')}
          iconSource={svgIcons.CLEAR_ICON}
          width={18}
          height={18}
          fill={Colors.NEUTRAL_300}
          fillSecondary={Colors.WHITE}
          onPress={() => {
            clear?.();
            change('');
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(16),
    padding: CustomSpacing(8),
    borderRadius: 8,
    backgroundColor: Colors.NEUTRAL_100,
  },
  input: {
    minHeight: CustomSpacing(24),
    padding: 0,
    fontFamily: FONT_FAMILY.LATO_REGULAR,
    fontSize: FONT_SIZE.regular,
  },
});
