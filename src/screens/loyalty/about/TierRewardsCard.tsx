import { StyleSheet, View } from 'react-native';
import { images, svgIcons, type TierKey } from '@/assets';
import { HostedImage, HStack, Icon, Text } from '@/components';
import { TIER_DESCRIPTIONS, t } from '@/i18n';
import { Colors, CustomSpacing, dimensions, FONT_SIZE } from '@/theme';
import { withoutLoneWord } from '@/utils/text';
import { TIER_KEYS } from '../tierLooks';

// Each tier above the base unlocks one more.
const REWARDS = [
  { icon: svgIcons.GIFT_HEART_ICON, label: 'Special Birthday Gift' },
  { icon: svgIcons.TRUCK_HEART_ICON, label: 'Gratis Pengiriman Express' },
  { icon: svgIcons.UPGRADE_VOUCHER, label: 'Upgrade Tier Voucher' },
] as const;

export const TierRewardsCard = ({ tier }: { tier: TierKey }) => (
  <View style={styles.card}>
    <HostedImage picture={images.KIVO_LUSTREL_PROFILE[tier]} resizeMode="contain" style={styles.picture} />
    <Icon xml={svgIcons.USER_LEVEL_OUTLINED_TEXT[tier]} width={170} height={40} />
    <Text style={styles.description}>{withoutLoneWord(t(TIER_DESCRIPTIONS[tier]))}</Text>
    <HStack gap={CustomSpacing(16)}>
      {REWARDS.map(({ icon, label }, index) => {
        const isLocked = index >= TIER_KEYS.indexOf(tier);
        return (
          <View key={label} aria-disabled={isLocked} style={[styles.tile, isLocked && styles.locked]}>
            <Icon xml={icon} width={46} height={46} />
            <Text type="textBaseBold" style={styles.label}>
              {t(label)}
            </Text>
            {isLocked && (
              <View style={styles.lock}>
                <Icon xml={svgIcons.LOCK_ICON} width={16} height={16} />
              </View>
            )}
          </View>
        );
      })}
    </HStack>
  </View>
);

const styles = StyleSheet.create({
  card: { width: dimensions.screenWidth, alignItems: 'center' },
  picture: { width: CustomSpacing(127), height: CustomSpacing(125) },
  description: {
    flexGrow: 1,
    marginTop: CustomSpacing(4),
    marginBottom: CustomSpacing(24),
    paddingHorizontal: CustomSpacing(32),
    color: Colors.BLACK_THIN,
    fontSize: FONT_SIZE.fontSize13,
    lineHeight: CustomSpacing(21),
    textAlign: 'center',
  },
  tile: {
    width: CustomSpacing(98),
    height: CustomSpacing(127),
    alignItems: 'center',
    gap: CustomSpacing(9),
    paddingTop: CustomSpacing(22),
    paddingHorizontal: CustomSpacing(6),
    borderWidth: 0.5,
    borderColor: Colors.PIGGY_PINK_2,
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.PIGGY_PINK_3,
  },
  locked: { opacity: 0.5 },
  lock: { position: 'absolute', top: CustomSpacing(10), right: CustomSpacing(10) },
  label: { fontSize: FONT_SIZE.fontSize11, textAlign: 'center' },
});
