import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { isVietnam } from '@/utils/session';
import { Icon } from '../../icons/Icon';
import { Text } from '../../Text/Text';

/** The invitation to install the app, along a poster's bottom edge. */
export function ReviewShareBottom({ type }: { type?: 'whatsapp' }) {
  const install = (
    <View style={styles.install}>
      <Icon xml={svgIcons.KIVO_S_LOGO} width={29} height={29} />
      <Icon xml={svgIcons.INSTALL_SHOP_NOW} width={108} height={30} />
    </View>
  );

  if (type === 'whatsapp') {
    const sparkle = <Icon xml={svgIcons.STAR_RHOMBUS_SHAPE} width={14.5} height={14.5} fill={Colors.WHITE} />;
    return (
      <View style={[styles.banner, styles.compact]}>
        <View style={styles.lowSparkle}>{sparkle}</View>
        <View style={styles.highSparkle}>{sparkle}</View>
        <Icon xml={svgIcons.KIVO_BEAUTY_RADIV_LOGO} width={71} height={39} />
        {install}
      </View>
    );
  }

  return (
    <View style={[styles.banner, styles.standard]}>
      <Icon xml={svgIcons.KIVO_BEAUTY_RADIV_LOGO} width={100} height={52} />
      <View style={styles.pitch}>
        <Text adjustsFontSizeToFit numberOfLines={2} style={[styles.line, isVietnam() && styles.longLine]}>
          {t('Saatnya checkout produk favoritmu dengan promo cantik setiap hari!')}
        </Text>
        {install}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopLeftRadius: CustomSpacing(14),
    borderTopRightRadius: CustomSpacing(14),
    backgroundColor: Colors.LAVENDER_BLUSH_9,
  },
  standard: { height: CustomSpacing(91), gap: CustomSpacing(20), paddingHorizontal: CustomSpacing(15) },
  compact: {
    height: CustomSpacing(65),
    gap: CustomSpacing(70),
    paddingTop: CustomSpacing(18),
    paddingBottom: CustomSpacing(7),
    paddingLeft: CustomSpacing(38),
    paddingRight: CustomSpacing(25),
  },
  lowSparkle: { position: 'absolute', bottom: 0, left: CustomSpacing(14) },
  highSparkle: { position: 'absolute', top: CustomSpacing(15), left: CustomSpacing(158) },
  pitch: { flex: 1, gap: CustomSpacing(8) },
  line: { fontSize: FONT_SIZE.fontSize11, lineHeight: CustomSpacing(16), color: Colors.BLACK_THIN },
  // Only phones shrink a text to fit, and the Vietnamese one always needs it.
  longLine: { fontSize: FONT_SIZE.xs },
  install: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(14) },
});
