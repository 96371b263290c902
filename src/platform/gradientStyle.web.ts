import type { ViewStyle } from 'react-native';
import type * as Phone from './gradientStyle';

export const gradientStyle: typeof Phone.gradientStyle = (
  gradient,
): ViewStyle & { backgroundImage: string } => ({ backgroundImage: gradient });
