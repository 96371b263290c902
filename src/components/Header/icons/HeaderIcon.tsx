import type { StyleProp, ViewStyle } from 'react-native';
import type { IconComponent } from '@/assets';
import { Colors, touchSlop } from '@/theme';
import { IconButton } from '../../icons/IconButton';
import { CounterNotif } from './CounterNotif';

interface HeaderIconProps {
  label: string;
  icon: IconComponent;
  width?: number;
  height?: number;
  fill?: string;
  /** Worn as a badge when above zero. */
  count?: number;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export function HeaderIcon({
  label,
  icon,
  width = 24,
  height = width,
  fill = Colors.BLACK_NEUTRAL_900,
  count = 0,
  style,
  onPress,
}: HeaderIconProps) {
  return (
    <IconButton
      {...{ width, height, fill, onPress }}
      accessibilityLabel={count > 0 ? `${label}, ${count}` : label}
      iconSource={icon}
      spacerSize={0}
      // Some headers set their icons only 12 apart.
      hitSlop={touchSlop(width, height, 12)}
      containerStyle={style}
    >
      <CounterNotif total={count} />
    </IconButton>
  );
}
