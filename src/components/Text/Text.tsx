import { BaseText, type BaseTextProps } from './BaseText';
import { TEXT_TYPES, type TextType } from './textTypes';

export interface TextProps extends Omit<BaseTextProps, 'fontFamily'> {
  type?: TextType;
}

export function Text({ type = 'default', style, ...props }: TextProps) {
  return <BaseText {...props} style={[TEXT_TYPES[type], style]} />;
}
