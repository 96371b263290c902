import { Pressable, StyleSheet, View } from 'react-native';
import { images, svgIcons, type TierKey } from '@/assets';
import { Bold, HostedImage, Icon, Image, Overlay, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, Layout, touchSlop } from '@/theme';
import { getUserLevelAsset, getUserLevelText } from '@/utils/tiers';
import { lookKeyOf, TIER_PALETTES } from '../tierLooks';
import { BigStar, Spark } from './Stars';

interface KivoLevelPopupProps {
  is_level_up: boolean;
  /** The tier after the change. */
  user_level?: string;
  close: () => void;
  onSeeBenefits: () => void;
}

export function KivoLevelPopup({ is_level_up, user_level, close, onSeeBenefits }: KivoLevelPopupProps) {
  const tier = lookKeyOf(user_level);
  const palette = TIER_PALETTES[tier];

  return (
    <Overlay onRequestClose={close}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={[StyleSheet.absoluteFill, Layout.flexCenterMid, Layout.noFocusRing]}
        onPress={close}
      >
        <View style={styles.emblem}>
          {is_level_up ? (
            <HostedImage
              picture={images.KIVO_LUSTREL_PROFILE[tier]}
              resizeMode="contain"
              style={styles.picture}
            />
          ) : (
            <>
              <Image source={images.KIVO_LEVEL_DOWN} useLoader={false} style={styles.picture} />
              <View style={styles.badge}>
                <Icon xml={getUserLevelAsset(user_level).badge} width={27} height={28} />
              </View>
            </>
          )}
        </View>
        <View style={styles.card}>
          <View style={[styles.circle, { backgroundColor: palette.background }]} />
          <BigStar color={palette.star} size={66} turn={90} top={0} left={-16} />
          <BigStar color={palette.star} size={66} turn={-170} top={0} right={-16} />
          <Spark color={palette.popupSpark} top={62} right={34} />
          <View>
            <Icon xml={getUserLevelText(user_level)} width={106} height={24} />
          </View>
          <Text role="heading" type="textBaseBold" style={styles.title}>
            {t(is_level_up ? 'KIVO_LEVEL_UP_POP_UP_TITLE_CONGRATS' : 'KIVO_LEVEL_UP_POP_UP_TITLE_SORRY')}
          </Text>
          {is_level_up ? <RiseMessage tier={tier} /> : <FallMessage tier={tier} />}
        </View>
        <Pressable role="button" hitSlop={touchSlop(44, 36)} style={styles.button} onPress={onSeeBenefits}>
          <Text type="textBaseBold" style={styles.label}>
            {t('KIVO_LEVEL_UP_POP_UP_BUTTON')}
          </Text>
          <Icon xml={svgIcons.CHEVRON_RIGHT_ICON} width={14} height={14} fill={Colors.WHITE} />
        </Pressable>
      </Pressable>
    </Overlay>
  );
}

// Nobody rises to the base tier.
const RiseMessage = ({ tier }: { tier: TierKey }) =>
  tier !== 'KIVO' && (
    <Text style={styles.message}>
      {t('KIVO_LEVEL_UP_POP_UP_BODY_CONGRATS_1')} <Bold>{tier} STAR.</Bold>
      {tier === 'OSSIDY' && ' '}
      {t('KIVO_LEVEL_UP_POP_UP_BODY_CONGRATS_2')}
    </Text>
  );

const FallMessage = ({ tier }: { tier: TierKey }) => (
  <Text style={styles.message}>
    {t('KIVO_LEVEL_UP_POP_UP_BODY_SORRY_1')} <Bold>{tier} STAR</Bold>
    {t('KIVO_LEVEL_UP_POP_UP_BODY_SORRY_2')}
  </Text>
);

const CIRCLE = CustomSpacing(270);

const styles = StyleSheet.create({
  emblem: { zIndex: 1, marginBottom: CustomSpacing(-50) },
  picture: { width: CustomSpacing(100), height: CustomSpacing(100) },
  badge: { position: 'absolute', right: 0, bottom: 0 },
  card: {
    width: CustomSpacing(213),
    alignItems: 'center',
    paddingTop: CustomSpacing(58),
    paddingBottom: CustomSpacing(32),
    paddingHorizontal: CustomSpacing(16),
    overflow: 'hidden',
    borderRadius: CustomSpacing(32),
    backgroundColor: Colors.WHITE,
  },
  circle: {
    position: 'absolute',
    top: CustomSpacing(-170),
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
  },
  title: { marginTop: CustomSpacing(30), color: Colors.FLAMINGO_700, fontSize: CustomSpacing(17) },
  message: {
    marginTop: CustomSpacing(8),
    fontSize: FONT_SIZE.fontSize13,
    lineHeight: CustomSpacing(19),
    textAlign: 'center',
  },
  button: {
    ...Layout.flexCenterMid,
    flexDirection: 'row',
    minWidth: CustomSpacing(165),
    height: CustomSpacing(36),
    marginTop: CustomSpacing(-16),
    paddingHorizontal: CustomSpacing(12),
    borderWidth: 2,
    borderColor: Colors.WHITE,
    borderRadius: CustomSpacing(18),
    backgroundColor: Colors.BUTTON_RED,
  },
  label: { color: Colors.WHITE, fontSize: CustomSpacing(11.5), letterSpacing: 1.7 },
});
