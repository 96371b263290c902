import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Image, Text, TextLink } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { OfferTexts } from './offerTexts';

interface VoucherCardProps extends Omit<OfferTexts, 'detail'> {
  available: boolean;
  selected: boolean;
  onSelect: () => void;
  /** The detail link, which works on every card. */
  onPress: () => void;
}

export function VoucherCard({
  title,
  description,
  image,
  periodLabel,
  error,
  available,
  selected,
  onSelect,
  onPress,
}: VoucherCardProps) {
  const ink = !available && styles.greyed;
  return (
    <View style={[styles.card, available && styles.raised, selected && styles.selected]}>
      <Pressable
        role="radio"
        aria-label={`${title}. ${description}`}
        aria-checked={selected}
        disabled={!available}
        style={StyleSheet.absoluteFill}
        onPress={() => onSelect()}
      />
      <View style={[styles.offer, styles.seeThrough]}>
        {image ? <Image source={{ uri: image }} style={styles.logo} /> : null}
        <View style={styles.texts}>
          <Text type="textBaseBold" style={ink}>
            {title}
          </Text>
          <Text type="textBaseSmall" style={ink}>
            {description}
          </Text>
        </View>
      </View>
      <View style={styles.footer}>
        <View style={[styles.period, styles.seeThrough]}>
          {periodLabel ? (
            <Icon
              xml={svgIcons.CLOCK_ICON}
              width={14}
              height={14}
              fill={available ? Colors.BUTTON_RED : Colors.CHARCOAL_300}
            />
          ) : null}
          <Text type="textBaseSmall" numberOfLines={1} style={[Layout.flex, ink]}>
            {periodLabel}
          </Text>
        </View>
        <TextLink label={t('Lihat detail')} onPress={onPress} />
      </View>
      {error ? (
        <View style={[styles.error, styles.seeThrough, !available && styles.faded]}>
          <Text type="textBaseSmall">{error}</Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: CustomSpacing(12),
    padding: CustomSpacing(14),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.NEUTRAL_300,
    backgroundColor: Colors.WHITE,
  },
  raised: { borderColor: Colors.NEUTRAL_200, boxShadow: `0 1px 6px ${Colors.BLACK}1A` },
  selected: { borderColor: Colors.BUTTON_RED, backgroundColor: Colors.SNOW_LIGHT },
  // The card's own button lies behind, so that the detail link is not a button within a button.
  seeThrough: { pointerEvents: 'none' },
  offer: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(16) },
  logo: { width: CustomSpacing(56), height: CustomSpacing(40) },
  texts: { flex: 1, gap: CustomSpacing(4) },
  footer: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8), pointerEvents: 'box-none' },
  period: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(6) },
  greyed: { color: Colors.CHARCOAL_300 },
  error: { padding: CustomSpacing(8), borderRadius: 4, backgroundColor: Colors.LAVENDER_BLUSH_800 },
  faded: { opacity: 0.5 },
});
