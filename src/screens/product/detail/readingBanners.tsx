import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, InlineLink, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, Layout, PAGE_MARGIN } from '@/theme';
import { isVietnam } from '@/utils/session';

export const ReadExpertReviewBanner = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <View style={styles.disc}>
        <Icon xml={svgIcons.CHECKMARK_ICON} width={10} height={10} fill={Colors.WHITE} />
      </View>
      <Text type="baseMediumBold" style={styles.title}>
        {t('But First, Read Expert Review')}
      </Text>
    </View>
    <Text type="textBaseSmall" style={styles.text}>
      {t('Yuk, baca dulu apa kata Expert tentang produk ini supaya kamu dapat rekomendasi yang tepat!')}
      <InlineLink onPress={onPress}>{t('Read here')}</InlineLink>
    </Text>
  </View>
);

/** No screen shows it today. */
export const ReadTrustedReviewBanner = ({ onPress }: { onPress: () => void }) => (
  <View style={[styles.card, styles.row]}>
    <Icon xml={svgIcons.USER_REVIEW_BANNER} width={51.5} height={29.39} />
    <Text type="textBaseSmall" style={[styles.text, Layout.flex]}>
      {isVietnam() ? (
        t('Baca dulu trusted reviews untuk bantu kamu memilih dengan tepat!')
      ) : (
        <>
          <Text type="textBaseSmallBold" style={styles.text}>{`${t('Baca dulu')} `}</Text>
          <Text
            type="textBaseSmallBold"
            style={[styles.text, styles.italic]}
          >{`${t('Shopper Reviews')} `}</Text>
          {t('untuk bantu kamu memilih dengan tepat!')}
        </>
      )}{' '}
      <InlineLink onPress={onPress}>{t('Learn more')}</InlineLink>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: CustomSpacing(8),
    marginHorizontal: PAGE_MARGIN,
    padding: CustomSpacing(16),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.ROSSIE_200,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8) },
  disc: { padding: CustomSpacing(4), borderRadius: CustomSpacing(9), backgroundColor: Colors.BLACK },
  title: { flex: 1, color: Colors.CREATOR_RED },
  text: { fontSize: FONT_SIZE.fontSize11, lineHeight: CustomSpacing(16) },
  italic: { fontStyle: 'italic' },
});
