import { svgIcons } from '@/assets';
import { IconButton } from '@/components';

export const InfoButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <IconButton
    accessibilityLabel={label}
    iconSource={svgIcons.ICON_INFO_PINK_BASIC}
    width={16}
    height={16}
    onPress={onPress}
  />
);
