import { Pressable, StyleSheet, View } from 'react-native';
import { logBannerClick } from '@/analytics/bannerClick';
import { svgIcons } from '@/assets';
import { HtmlText, Icon, IconButton } from '@/components';
import { t } from '@/i18n';
import { CONTENT_WIDTH, Colors, CustomSpacing, FONT_SIZE, Layout } from '@/theme';
import { clipHtml } from '@/utils/clipHtml';

interface EmergencyBannerItemProps {
  content: string;
  /** No dots lie over the card. */
  isSingleData: boolean;
  isShowMore: boolean;
  onPressSetMore: () => void;
  onPressClose: () => void;
}

const MOST_CHARACTERS = 100;
const TEXT = { color: Colors.FLAMINGO_700, fontSize: FONT_SIZE.small, lineHeight: CustomSpacing(17) };

function summaryOf(content: string) {
  const clipped = clipHtml(content, MOST_CHARACTERS, 2);
  const marker = clipped.length > MOST_CHARACTERS ? ` <b>${t('read more')}</b>` : '';
  return clipped.replaceAll('</p>', `${marker}</p>`);
}

export function EmergencyBannerItem({
  content,
  isSingleData,
  isShowMore,
  ...actions
}: EmergencyBannerItemProps) {
  function expand() {
    actions.onPressSetMore();
    logBannerClick();
  }

  return (
    <View style={styles.card}>
      <Pressable
        role="button"
        aria-expanded={isShowMore}
        style={[styles.notice, !isSingleData && styles.aboveDots]}
        onPress={expand}
      >
        <Icon xml={svgIcons.INFO_ICON} width={16} height={16} fill={Colors.FLAMINGO_700} />
        <View style={Layout.flex}>
          <HtmlText
            html={isShowMore ? content : summaryOf(content)}
            numberOfLines={isShowMore ? undefined : 3}
            contentWidth={CONTENT_WIDTH}
            baseStyle={TEXT}
          />
        </View>
      </Pressable>
      <IconButton
        accessibilityLabel={t('Close notice')}
        iconSource={svgIcons.CLOSE_ICON}
        width={15}
        height={15}
        fill={Colors.FLAMINGO_700}
        containerStyle={styles.close}
        onPress={actions.onPressClose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: CONTENT_WIDTH,
    flexDirection: 'row',
    alignItems: 'flex-start',
    borderLeftWidth: 5,
    borderRadius: CustomSpacing(4),
    borderLeftColor: Colors.FLAMINGO,
    backgroundColor: Colors.LAVENDER_BLUSH_3,
  },
  notice: { flex: 1, flexDirection: 'row', gap: CustomSpacing(8), padding: CustomSpacing(10) },
  aboveDots: { paddingBottom: CustomSpacing(22) },
  close: { marginTop: CustomSpacing(10), marginRight: CustomSpacing(6) },
});
