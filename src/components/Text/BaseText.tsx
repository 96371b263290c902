import type { Ref } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { FONT_FAMILY } from '@/theme';
import { withShippedFace } from './withShippedFace';

export interface BaseTextProps extends TextProps {
  innerRef?: Ref<Text>;
  fontFamily?: string;
}

export function BaseText({
  innerRef,
  fontFamily = FONT_FAMILY.LATO_REGULAR,
  style,
  ...props
}: BaseTextProps) {
  return (
    <Text {...props} ref={innerRef} style={withShippedFace(StyleSheet.flatten([{ fontFamily }, style]))} />
  );
}
