/*
 * Draws a heart that assistive technology sees as a checkbox. It holds no state: the flag picks
 * the filled or the empty icon, and a press only calls back, so the parent must flip the flag.
 */
import { type IconComponent, svgIcons } from '@/assets';
import { t } from '@/i18n';
import { IconButton } from '../icons/IconButton';

interface HeartButtonProps {
  isWishlisted: boolean;
  emptyIcon?: IconComponent;
  size?: number;
  onPress: () => void;
}

export const HeartButton = ({
  isWishlisted,
  emptyIcon = svgIcons.LIKE_LOVE_ICON,
  size,
  onPress,
}: HeartButtonProps) => (
  <IconButton
    role="checkbox"
    accessibilityLabel={t('Wishlist')}
    aria-checked={isWishlisted}
    iconSource={isWishlisted ? svgIcons.LOVE_LIKED_ICON : emptyIcon}
    width={size}
    height={size}
    spacerSize={0}
    onPress={onPress}
  />
);
