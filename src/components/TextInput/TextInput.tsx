import { type ReactNode, type Ref, useState } from 'react';
import {
  Platform,
  type TextInput as PlatformInput,
  type TextInputProps as PlatformInputProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Colors, FONT_FAMILY, FONT_SIZE } from '@/theme';
import { BaseTextInput } from '../BaseTextInput/BaseTextInput';
import { Text } from '../Text/Text';
import { FieldLabel, FloatingLabel } from './FieldLabel';
import { type FieldErrors, useFieldError } from './useFieldError';

export interface TextInputProps extends Omit<PlatformInputProps, 'onChange'>, FieldErrors {
  ref?: Ref<PlatformInput>;
  /** Hides the placeholder. On a `multiline` field it is a fixed title. */
  label?: string;
  /** Never called when the caller gives `onChangeText`. */
  onChange?: (text: string) => unknown;
  hideMultilineTitle?: boolean;
  mandatory?: boolean;
  isLabelError?: boolean;
  /** Never shows the error line. */
  phoneMode?: boolean;
  /** The lines of a `multiline` field. */
  rows?: number;
  rightComponent?: () => ReactNode;
  /** The underlined row. */
  containerStyle?: StyleProp<ViewStyle>;
  /** The row while an error is in force. */
  errorContainerStyle?: StyleProp<ViewStyle>;
  mainContainerStyle?: StyleProp<ViewStyle>;
}

/** The underlined field with a floating label. Inside a sheet it keeps clear of the keyboard by itself. */
export function TextInput({
  label,
  onChange,
  hideMultilineTitle,
  mandatory,
  isLabelError,
  errorValidator,
  errorMessage,
  phoneMode,
  rows,
  rightComponent,
  containerStyle,
  errorContainerStyle,
  mainContainerStyle,
  placeholder,
  style,
  onFocus,
  onBlur,
  ...input
}: TextInputProps) {
  const { value, multiline } = input;
  const error = useFieldError(value, { errorValidator, errorMessage });
  // While the field is empty its label is up only from a focus until the next edit or blur.
  const [isLifted, setLifted] = useState(false);

  async function edit(text: string) {
    await onChange?.(text);
    setLifted(text !== '');
    error.check();
  }

  return (
    <View style={mainContainerStyle}>
      {label && multiline && !hideMultilineTitle ? <FieldLabel label={label} mandatory={mandatory} /> : null}
      <View style={[styles.row, containerStyle, error.isInForce && errorContainerStyle]}>
        {label && !multiline ? (
          <FloatingLabel
            label={label}
            mandatory={mandatory}
            isError={isLabelError}
            isUp={isLifted || Boolean(value)}
          />
        ) : null}
        <BaseTextInput
          accessibilityLabel={label ?? placeholder}
          autoCorrect={false}
          textAlignVertical="top"
          numberOfLines={multiline ? rows || 4 : undefined}
          placeholder={label ? '' : placeholder}
          placeholderTextColor={Colors.CHARCOAL_400}
          style={[styles.input, style]}
          onChangeText={edit}
          onPressIn={error.check}
          onFocus={(event) => {
            onFocus?.(event);
            setLifted(true);
          }}
          onBlur={(event) => {
            setLifted(false);
            error.check();
            onBlur?.(event);
          }}
          {...input}
        />
        {rightComponent?.()}
      </View>
      {error.line && !phoneMode ? (
        <Text role="alert" style={styles.error}>
          {error.line}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_LIGHTER,
  },
  input: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    marginBottom: Platform.OS === 'android' ? -8 : 0,
    fontFamily: FONT_FAMILY.LATO_REGULAR,
  },
  error: { marginTop: 8, fontSize: FONT_SIZE.small, color: Colors.NOTIF_RED },
});
