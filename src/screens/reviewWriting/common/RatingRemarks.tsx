import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { t } from '@/i18n';
import { generateRatingRemarks } from '@/stores/review/writing/ratings';
import { Colors, CustomSpacing, FONT_SIZE, PAGE_MARGIN, theme } from '@/theme';
import { isVietnam } from '@/utils/session';

export function RatingRemarks({ rating = 0, asFooter }: { rating?: number; asFooter?: boolean }) {
  const remark = generateRatingRemarks(rating);
  if (!remark) return null;
  const { ratingCount, ratingLabel, medium } = theme.fontSize;

  return (
    <View style={[styles.row, asFooter && styles.footer]}>
      <View style={styles.texts}>
        {asFooter ? (
          <Text style={{ fontSize: isVietnam() ? ratingCount : ratingLabel }}>{t('YOUR_RATING')}</Text>
        ) : (
          <Text type="timeLabel">{t('YOUR_RATING').toUpperCase()}</Text>
        )}
        <Text type="title" style={[styles.remark, { fontSize: asFooter ? medium : ratingLabel }]}>
          {t(remark)}
        </Text>
      </View>
      <Icon xml={svgIcons.STAR_FILL_ICON} width={24} height={24} />
      <Text type="textBaseBold" style={styles.score}>
        {(Math.round(rating * 10) / 10).toFixed(1)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(6),
    paddingHorizontal: PAGE_MARGIN,
    paddingVertical: CustomSpacing(12),
    backgroundColor: Colors.WHITE,
  },
  footer: {
    borderTopLeftRadius: CustomSpacing(16),
    borderTopRightRadius: CustomSpacing(16),
    boxShadow: `0 -2px 8px ${Colors.NEUTRAL_300}`,
  },
  texts: { flex: 1, gap: CustomSpacing(4) },
  remark: { color: Colors.FLAMINGO_600 },
  score: { fontSize: FONT_SIZE.xlarge },
});
