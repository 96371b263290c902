import { svgIcons } from '@/assets';
import { Icon } from '../icons/Icon';

export const PointIcon = ({ size = 12 }: { size?: number }) => (
  <Icon xml={svgIcons.TAVRINE_POINT_ICON} width={size} height={size} />
);
