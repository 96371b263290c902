import { memo } from 'react';
import type { IconProps as DrawingProps, IconComponent } from '@/assets';
import { CustomSpacing } from '@/theme';

export type IconProps = DrawingProps & { xml: IconComponent };

/** `width` and `height` are design units: the icon scales them itself. */
export const Icon = memo(function Icon({ xml: Drawing, width = 20, height = 20, ...props }: IconProps) {
  return <Drawing {...props} width={CustomSpacing(width)} height={CustomSpacing(height)} />;
});
