import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import type { IconComponent } from '@/assets';
import { toggleState } from '@/platform/toggleState';
import { touchSlop } from '@/theme';
import { Spacer } from '../Spacer/Spacer';
import { Icon, type IconProps } from './Icon';

/** A button without content of its own needs a name for screen readers. */
export type Labelled =
  { accessibilityLabel: string; children?: ReactNode } | { accessibilityLabel?: string; children: ReactNode };

export type IconButtonProps = Labelled &
  Pick<IconProps, 'width' | 'height' | 'fill' | 'fillSecondary' | 'color' | 'style'> &
  Pick<PressableProps, 'hitSlop' | 'role' | 'aria-checked' | 'aria-expanded' | 'testID'> & {
    iconSource: IconComponent;
    onPress?: () => void;
    /** For a button that stays on, such as a filter's. */
    isOn?: boolean;
    column?: boolean;
    reverse?: boolean;
    disabled?: boolean;
    /** The unscaled width of the gap after the icon; zero makes it flexible. */
    spacerSize?: number;
    containerStyle?: StyleProp<ViewStyle>;
    contentStyle?: StyleProp<ViewStyle>;
  };

export function IconButton({
  iconSource,
  width = 20,
  height = 20,
  fill,
  fillSecondary,
  color,
  style,
  onPress,
  isOn,
  column,
  reverse,
  spacerSize = 4,
  containerStyle,
  contentStyle,
  children,
  ...pressable
}: IconButtonProps) {
  const axis = column ? 'column' : 'row';
  // Without content the gap is padding, which saves a view.
  const gap = !children && !column && { [reverse ? 'paddingLeft' : 'paddingRight']: spacerSize };
  return (
    <Pressable
      role="button"
      // A content's width is not known, but it is never a narrow one.
      hitSlop={touchSlop(children ? 28 : width, Math.max(height, children ? 18 : 0))}
      {...toggleState(isOn)}
      {...pressable}
      onPress={() => onPress?.()}
      style={({ pressed }) => [containerStyle, { opacity: pressed ? 0.5 : 1 }]}
    >
      <View
        style={[
          { alignItems: 'center', flexDirection: reverse ? `${axis}-reverse` : axis },
          gap,
          contentStyle,
        ]}
      >
        <Icon xml={iconSource} {...{ width, height, fill, fillSecondary, color, style }} />
        {children ? <Spacer width={spacerSize} /> : null}
        {children}
      </View>
    </Pressable>
  );
}
