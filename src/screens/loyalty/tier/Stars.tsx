import { View, type ViewStyle } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon } from '@/components';
import { CustomSpacing, Layout } from '@/theme';

/** Sizes and offsets are in design units. */
interface StarProps {
  color: string;
  top: number;
  left?: number;
  right?: number;
}

const placed = ({ top, left, right = 0 }: Omit<StarProps, 'color'>): ViewStyle => ({
  ...Layout.positionAbsolute,
  top: CustomSpacing(top),
  ...(left === undefined ? { right: CustomSpacing(right) } : { left: CustomSpacing(left) }),
});

export const Spark = ({ color, ...place }: StarProps) => (
  <View style={placed(place)}>
    <Icon xml={svgIcons.STAR_GREY_ICON} width={10} height={10} fill={color} />
  </View>
);

export const BigStar = ({ color, size, turn, ...place }: StarProps & { size: number; turn: number }) => (
  <View style={[placed(place), { transform: [{ rotate: `${turn}deg` }] }]}>
    <Icon xml={svgIcons.IMAGE_STAR_MASK} width={size} height={size} fill={color} />
  </View>
);
