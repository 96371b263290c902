import { svgIcons } from '@/assets';
import { IconButton } from '../icons/IconButton';

interface CheckBoxProps {
  checked: boolean;
  accessibilityLabel: string;
  onChange: (checked: boolean) => void;
}

export const CheckBox = ({ checked, accessibilityLabel, onChange }: CheckBoxProps) => (
  <IconButton
    role="checkbox"
    aria-checked={checked}
    accessibilityLabel={accessibilityLabel}
    iconSource={checked ? svgIcons.CHECKEDBOX_ICON : svgIcons.CHECKBOX_ICON}
    onPress={() => onChange(!checked)}
  />
);
