import { svgIcons } from '@/assets';
import { Icon } from '../icons/Icon';

/** The mark of a row that is itself the radio button. */
export const RadioPin = ({ checked }: { checked: boolean }) => (
  <Icon xml={checked ? svgIcons.RADIO_ACTIVE_ICON : svgIcons.RADIO_INACTIVE_ICON} width={22} height={22} />
);
