import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type * as Phone from './ConcealableView';

export const ConcealableView: typeof Phone.ConcealableView = ({ isConcealed = true, ...view }) => {
  const ref = useRef<View>(null);
  useLayoutEffect(() => {
    // Hidden alone, its buttons would still take the focus.
    (ref.current as unknown as HTMLElement).inert = isConcealed;
  }, [isConcealed]);
  return <View {...view} ref={ref} aria-hidden={isConcealed} />;
};
