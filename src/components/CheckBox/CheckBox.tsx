import { svgIcons } from '@/assets';
import { IconButton, type IconButtonProps, type Labelled } from '../icons/IconButton';

type CheckBoxProps = Labelled &
  Pick<IconButtonProps, 'disabled' | 'hitSlop' | 'spacerSize' | 'containerStyle'> & {
    checked: boolean;
    /** In design units. */
    size?: number;
    onChange: (checked: boolean) => void;
  };

/** Its children stand beside the box, and a press on them ticks it too. */
export const CheckBox = ({ checked, size, onChange, ...button }: CheckBoxProps) => (
  <IconButton
    {...button}
    role="checkbox"
    aria-checked={checked}
    iconSource={checked ? svgIcons.CHECKEDBOX_ICON : svgIcons.CHECKBOX_ICON}
    width={size}
    height={size}
    onPress={() => onChange(!checked)}
  />
);
