import type { ReactNode } from 'react';
import type { IconComponent } from '@/assets';
import { Colors, CustomSpacing, touchSlop } from '@/theme';
import { IconButton } from '../../icons/IconButton';

interface ActionIconProps {
  icon: IconComponent;
  label: string;
  size?: number;
  /** To the next action. */
  gap?: number;
  fill?: string;
  onPress: () => void;
  /** Shown beside the icon. */
  children?: ReactNode;
}

/** One of the small actions under a post or a comment. */
export function ActionIcon({
  icon,
  label,
  size = 16,
  gap = 24,
  fill = Colors.CHARCOAL_400,
  onPress,
  children,
}: ActionIconProps) {
  return (
    <IconButton
      accessibilityLabel={label}
      iconSource={icon}
      width={size}
      height={size}
      fill={fill}
      spacerSize={children ? CustomSpacing(2) : 0}
      hitSlop={touchSlop(size, size, gap)}
      onPress={onPress}
    >
      {children}
    </IconButton>
  );
}
