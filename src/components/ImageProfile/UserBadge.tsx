import { View } from 'react-native';
import { svgIcons } from '@/assets';
import { Colors } from '@/theme';
import { tierKeyOf } from '@/utils/tiers';
import { Icon } from '../icons/Icon';
import type { AvatarLook } from './avatarLooks';

interface UserBadgeProps {
  look: AvatarLook;
  isExpertReviewer?: boolean | null;
  userLevel?: string | null;
}

/** An expert's check, which outranks the tier; else the tier's icon, where it has one. */
export function UserBadge({
  look: { holder, checkSize, tierSize },
  isExpertReviewer,
  userLevel,
}: UserBadgeProps) {
  if (isExpertReviewer) {
    return (
      <View style={[holder, { backgroundColor: Colors.BLACK }]}>
        <Icon xml={svgIcons.PINK_CHECKMARK} width={checkSize[0]} height={checkSize[1]} />
      </View>
    );
  }
  const tier = tierKeyOf(userLevel);
  if (!tier) return null;
  return (
    <View style={holder}>
      <Icon xml={svgIcons.USER_LEVEL_BADGE[tier]} width={tierSize} height={tierSize} />
    </View>
  );
}
