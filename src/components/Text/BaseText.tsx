import type { Ref } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { lineLimitStyle } from '@/platform/lineLimits';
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
  const flat = StyleSheet.flatten([{ fontFamily }, lineLimitStyle(props.numberOfLines), style]);
  return <Text {...props} ref={innerRef} style={withShippedFace(flat)} />;
}
