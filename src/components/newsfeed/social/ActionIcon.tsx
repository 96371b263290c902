import type { ReactNode } from 'react';
import type { IconComponent } from '@/assets';
import { Colors, CustomSpacing, touchSlop } from '@/theme';
import { IconButton } from '../../icons/IconButton';

interface ActionIconProps {
  icon: IconComponent;
  label: string;
  size?: number;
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
      // A tile's actions stand 24 apart.
      hitSlop={{ ...touchSlop(size), left: 11, right: 11 }}
      onPress={onPress}
    >
      {children}
    </IconButton>
  );
}
