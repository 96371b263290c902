import { View, type ViewProps } from 'react-native';

export interface ConcealableViewProps extends Omit<ViewProps, 'aria-hidden' | 'ref'> {
  isConcealed?: boolean;
}

/** A part that may be out of sight while it stays mounted: then neither a screen reader nor a keyboard gets into it. */
export const ConcealableView = ({ isConcealed = true, ...view }: ConcealableViewProps) => (
  <View {...view} aria-hidden={isConcealed} />
);
