import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { HStack, HtmlText, Icon, LoadFailure, Skeleton, Text } from '@/components';
import { useReads } from '@/hooks/useReads';
import { POINTS_DISCLAIMER, t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE, Layout } from '@/theme';

const CLAUSE = { color: Colors.BLACK, fontSize: FONT_SIZE.small, lineHeight: CustomSpacing(17) };

export const LustrelTermsAndConditions = observer(() => {
  const { programme } = useStores().profileStore;

  const terms = programme.termAndConditionsResponse;
  const { hasFailed, read } = useReads(() => [programme.getTermAndConditions()]);

  if (programme.getTermAndConditionsLoading) return <Skeleton />;
  return (
    <View style={styles.panel}>
      <Text role="heading" type="textBaseBold" style={styles.heading}>
        {t('TERMS & CONDITIONS').toUpperCase()}
      </Text>
      {!terms && hasFailed && <LoadFailure onRetry={read} />}
      {terms?.map(({ _id, description }) => (
        <HStack key={_id} gap={CustomSpacing(14)}>
          <Icon xml={svgIcons.STAR_WITH_PINK_BG} width={16} height={16} />
          <View style={Layout.flex}>
            <HtmlText html={description} baseStyle={CLAUSE} />
          </View>
        </HStack>
      ))}
      <View style={styles.disclaimer}>
        <Text style={styles.note}>
          <Text style={[styles.note, styles.lead]}>*{t('Disclaimer')}: </Text>
          {t(POINTS_DISCLAIMER)}
        </Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  panel: {
    gap: CustomSpacing(12),
    padding: CustomSpacing(16),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.LIGHT_RED_1,
  },
  heading: {
    color: Colors.FRENCH_RASPBERRY,
    fontSize: FONT_SIZE.medium,
    lineHeight: CustomSpacing(38),
    letterSpacing: 2,
    textAlign: 'center',
    textShadowColor: Colors.FRENCH_PINK_1,
    textShadowRadius: 6,
  },
  disclaimer: {
    paddingVertical: CustomSpacing(16),
    paddingHorizontal: CustomSpacing(23),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.PINK_1,
    boxShadow: `0 1px 2px ${Colors.BLACK_20}`,
  },
  note: {
    color: Colors.BLACK_OLIVE_1,
    fontFamily: FONT_FAMILY.LATO_ITALIC,
    fontSize: FONT_SIZE.small,
    lineHeight: CustomSpacing(18),
    textDecorationLine: 'underline',
  },
  lead: { fontFamily: FONT_FAMILY.LATO_BOLD_ITALIC },
});
