import { createContext, type PropsWithChildren, useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Colors } from '@/theme';
import { Shimmer } from './Shimmer';

type Look = Pick<ViewStyle, 'backgroundColor' | 'borderRadius'>;

const LookContext = createContext<Look>({});

/** Gives the `SkeletonPlaceholder.Item` shapes inside it their colour and corner radius. No screen shows it today. */
export function SkeletonPlaceholder({
  children,
  backgroundColor = Colors.BRIGHT_GRAY,
  borderRadius,
}: PropsWithChildren<Look>) {
  return <LookContext value={{ backgroundColor, borderRadius }}>{children}</LookContext>;
}

/** Takes styles as properties. With children it only lays them out; without, it is a shape. */
function Item({
  children,
  style,
  ...layout
}: PropsWithChildren<ViewStyle & { style?: StyleProp<ViewStyle> }>) {
  const look = useContext(LookContext);
  return children ? (
    <View style={[layout, style]}>{children}</View>
  ) : (
    <Shimmer style={[look, layout, style]} />
  );
}

SkeletonPlaceholder.Item = Item;
