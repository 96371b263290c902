import type { Ref } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { lineLimitStyle } from '@/platform/lineLimits';
import { FONT_FAMILY } from '@/theme';
import { withShippedFace } from './withShippedFace';

export interface BaseTextProps extends TextProps {
  innerRef?: Ref<Text>;
  fontFamily?: string;
}

export function BaseText({ innerRef, fontFamily, style, ...props }: BaseTextProps) {
  const face = fontFamily ? { fontFamily } : styles.face;
  return (
    <Text
      {...props}
      ref={innerRef}
      style={withShippedFace([face, lineLimitStyle(props.numberOfLines), style])}
    />
  );
}

const styles = StyleSheet.create({ face: { fontFamily: FONT_FAMILY.LATO_REGULAR } });
