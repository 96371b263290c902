import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { getUserLevelAsset } from '@/utils/tiers';
import { Icon } from '../icons/Icon';
import { Badge, type BadgeProps } from './Badge';

export function UserLevelBadge({ userLevel, small }: { userLevel?: string | null; small?: boolean }) {
  if (!userLevel) return null;
  return (
    <Badge
      label={userLevel}
      type="buttonLabelDecorative"
      style={[styles.tier, { backgroundColor: getUserLevelAsset(userLevel).backgroundColor }]}
      labelStyle={[styles.tierLabel, small && styles.smallLabel]}
    />
  );
}

/** `label` is the expert's `expert_role`. */
export function ExpertRoleBadge({ label, style, labelStyle }: Omit<BadgeProps, 'type'>) {
  if (!label) return null;
  return (
    <Badge
      label={t(label).toUpperCase()}
      type="buttonLabelDecorative"
      style={[styles.role, style]}
      labelStyle={[styles.roleLabel, labelStyle]}
    />
  );
}

export const VerifiedBuyerBadge = ({ size = 17 }: { size?: number }) => (
  <Icon xml={svgIcons.BAG_ICON_BG} width={size} height={size} />
);

export const ExpertUserBadge = ({ size = 13 }: { size?: number }) => (
  <View style={styles.expertMark}>
    <Icon xml={svgIcons.PINK_CHECKMARK} width={size} height={size} />
  </View>
);

const styles = StyleSheet.create({
  tier: { paddingVertical: 0, borderWidth: 1, borderColor: Colors.AMARANTH_PURPLE_LIGHTER },
  tierLabel: { color: Colors.WHITE, letterSpacing: 1, textTransform: 'uppercase' },
  smallLabel: { fontSize: 10 },
  role: {
    paddingHorizontal: CustomSpacing(6.99),
    paddingVertical: CustomSpacing(6.99),
    backgroundColor: Colors.CREATOR_RED,
  },
  roleLabel: { color: Colors.WHITE, letterSpacing: 1.5 },
  expertMark: { padding: CustomSpacing(2), borderRadius: 100, backgroundColor: Colors.BLACK_NEUTRAL_900 },
});
