import type { ViewStyle } from 'react-native';

/** A CSS gradient as a view's own background, which needs no view of its own and no measuring. */
export const gradientStyle = (gradient: string): ViewStyle => ({ experimental_backgroundImage: gradient });
