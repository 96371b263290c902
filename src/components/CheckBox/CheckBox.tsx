import { svgIcons } from '@/assets';
import { IconButton } from '../icons/IconButton';

interface CheckBoxProps {
  checked: boolean;
  disabled?: boolean;
  accessibilityLabel: string;
  onChange: (checked: boolean) => void;
}

export const CheckBox = ({ checked, disabled, accessibilityLabel, onChange }: CheckBoxProps) => (
  <IconButton
    role="checkbox"
    disabled={disabled}
    aria-checked={checked}
    accessibilityLabel={accessibilityLabel}
    iconSource={checked ? svgIcons.CHECKEDBOX_ICON : svgIcons.CHECKBOX_ICON}
    onPress={() => onChange(!checked)}
  />
);
