import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { BrandOriginPicker, type BrandOriginPickerProps, FilterPage } from '@/components';
import { ConcealableView } from '@/platform/ConcealableView';
import { Layout } from '@/theme';
import type { FilterScreenModel } from './useFilterScreen';

interface FilterFrameProps extends PropsWithChildren {
  screen: FilterScreenModel;
  picker: Omit<BrandOriginPickerProps, 'choice' | 'onChange' | 'onClose'>;
  /** Stands under both pages. */
  footer?: ReactNode;
  /** Without it the titles stay in English. */
  translate?: (text: string) => string;
  /** By default the close icon only leaves the screen. */
  onClose?: () => void;
}

/** The filter page and the brand picker side by side; only the screen turns from one to the other. */
export function FilterFrame({
  screen,
  picker,
  footer,
  translate = String,
  onClose,
  children,
}: FilterFrameProps) {
  const navigation = useNavigation();
  const { state, edit, isPicking, closePicker } = screen;

  return (
    <FilterPage
      title={translate(isPicking ? 'Filter by Brands' : 'Filter')}
      onClose={isPicking ? closePicker : (onClose ?? navigation.goBack)}
    >
      <View style={styles.window}>
        <Animated.View style={[motion.pages, { transform: [{ translateX: isPicking ? '-50%' : '0%' }] }]}>
          <ConcealableView isConcealed={isPicking} style={Layout.flex}>
            {children}
          </ConcealableView>
          <ConcealableView isConcealed={!isPicking} style={Layout.flex}>
            <BrandOriginPicker {...picker} choice={state} onChange={edit} onClose={closePicker} />
          </ConcealableView>
        </Animated.View>
      </View>
      {footer}
    </FilterPage>
  );
}

const motion = css.create({
  pages: {
    flex: 1,
    flexDirection: 'row',
    width: '200%',
    transitionProperty: 'transform',
    transitionDuration: 250,
  },
});

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
});
