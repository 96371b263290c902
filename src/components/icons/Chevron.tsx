import { svgIcons } from '@/assets';
import { Colors } from '@/theme';
import { Icon } from './Icon';

/** Marks a row that unfolds. */
export const Chevron = ({ isOpen }: { isOpen: boolean }) => (
  <Icon
    xml={isOpen ? svgIcons.CHEVRON_UP_ICON : svgIcons.CHEVRON_DOWN_ICON}
    width={14}
    height={14}
    fill={Colors.BLACK_NEUTRAL_900}
  />
);
