import { View } from 'react-native';
import { Colors, CustomSpacing, Layout } from '@/theme';

interface DividerProps {
  /** The thickness in design units. */
  size: number;
  color?: string;
}

export function Divider({ size, color = Colors.NEUTRAL_100 }: DividerProps) {
  return <View style={[{ backgroundColor: color }, size ? { height: CustomSpacing(size) } : Layout.flex]} />;
}
