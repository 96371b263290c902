import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Colors, CustomSpacing, FONT_SIZE, Layout } from '@/theme';
import { FormActionText } from '../GlobalTextInput/decorations';
import { HStack, VStack } from '../Stack/Stack';
import { Text } from '../Text/Text';
import { TextInput, type TextInputProps } from '../TextInput/TextInput';

interface ActionTextInputProps
  extends Pick<
    TextInputProps,
    'ref' | 'value' | 'editable' | 'onChangeText' | 'rightComponent' | 'rows' | 'keyboardType' | 'maxLength'
  > {
  label?: string;
  /** The floating label. */
  placeHolderLaber?: string;
  actionText?: string;
  actionTextStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
  leftComponent?: () => ReactNode;
}

const FLOATED_LABEL_ROOM = 16;

/** A field with an action at its right; read-only unless `editable`. No screen shows it today. */
export function ActionTextInput({
  label,
  placeHolderLaber,
  editable = false,
  actionText = '',
  actionTextStyle,
  onPress,
  leftComponent,
  rightComponent,
  ...input
}: ActionTextInputProps) {
  const action = () =>
    actionText !== '' && <FormActionText value={actionText} style={actionTextStyle} onPress={onPress} />;

  return (
    <VStack gap={CustomSpacing(4)}>
      <Text type="textBaseSmall" style={styles.faint}>
        {label}
      </Text>
      <HStack top={placeHolderLaber ? FLOATED_LABEL_ROOM : 0}>
        {leftComponent?.()}
        <TextInput
          {...input}
          accessibilityLabel={label ?? placeHolderLaber}
          label={placeHolderLaber}
          editable={editable}
          mainContainerStyle={Layout.flex}
          style={[styles.text, !editable && styles.faint]}
          rightComponent={rightComponent ?? action}
        />
      </HStack>
    </VStack>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: FONT_SIZE.regular, color: Colors.BLACK },
  faint: { color: Colors.BLACK_50 },
});
