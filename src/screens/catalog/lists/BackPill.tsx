import { svgIcons } from '@/assets';
import { Icon, Pill } from '@/components';
import { Colors } from '@/theme';

/** Leads up the category tree. */
export const BackPill = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pill
    selected
    label={label}
    before={<Icon xml={svgIcons.ARROW_BACK_ICON} width={12} height={12} fill={Colors.WHITE} />}
    onPress={onPress}
  />
);
