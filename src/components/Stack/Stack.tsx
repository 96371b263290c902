import type { Ref } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';

const STYLE_PROPS = [
  'alignItems',
  'alignSelf',
  'alignContent',
  'justifyContent',
  'flex',
  'gap',
  'width',
  'height',
  'margin',
  'marginTop',
  'marginBottom',
  'marginRight',
  'padding',
  'paddingTop',
  'paddingBottom',
  'paddingLeft',
  'paddingRight',
  'paddingHorizontal',
  'paddingVertical',
  'borderRadius',
  'opacity',
] as const;

const SHORTHANDS = {
  alignment: 'alignItems',
  horizontal: 'paddingHorizontal',
  vertical: 'paddingVertical',
  top: 'paddingTop',
  bottom: 'paddingBottom',
  left: 'paddingLeft',
  right: 'paddingRight',
} as const;

const STYLE_KEYS = new Map<string, string>([
  ...STYLE_PROPS.map((name) => [name, name] as const),
  ...Object.entries(SHORTHANDS),
]);

/** `top`, `bottom`, `left` and `right` are inner spacing, not offsets. No number is scaled. */
export type StackProps = ViewProps &
  Pick<ViewStyle, (typeof STYLE_PROPS)[number]> & {
    [Name in keyof typeof SHORTHANDS]?: ViewStyle[(typeof SHORTHANDS)[Name]];
  } & { ref?: Ref<View> };

function stack(flexDirection: 'row' | 'column', { style, ...props }: StackProps) {
  const layout: Record<string, unknown> = { flexDirection };
  const viewProps: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(props)) {
    const styleKey = STYLE_KEYS.get(name);
    if (!styleKey) viewProps[name] = value;
    else if (value !== undefined) layout[styleKey] = value;
  }
  return <View {...viewProps} style={[layout, style]} />;
}

export const HStack = (props: StackProps) => stack('row', props);

export const VStack = (props: StackProps) => stack('column', props);
