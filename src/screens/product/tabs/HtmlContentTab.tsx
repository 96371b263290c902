import { Pressable, StyleSheet, View } from 'react-native';
import { HtmlText, Text } from '@/components';
import { t } from '@/i18n';
import { CONTENT_WIDTH, Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { clipHtml } from '@/utils/clipHtml';

interface HtmlContentTabProps {
  htmlContent: string;
  /** Shows the whole text. */
  isSeeMore: boolean;
  toggleSeeMore: () => void;
}

const LINES = 3;
const SHORT_TEXT = 150;
const EXCERPT = 180;
const TEXT = { fontSize: FONT_SIZE.regular, lineHeight: CustomSpacing(22) };

export function HtmlContentTab({ htmlContent, isSeeMore, toggleSeeMore }: HtmlContentTabProps) {
  const isShort = clipHtml(htmlContent, SHORT_TEXT, LINES) === htmlContent;
  // A short text has no link to unfold it, so a narrow screen must not cut it either.
  const isWhole = isSeeMore || isShort;

  return (
    <View style={styles.tab}>
      <HtmlText
        withIframes
        html={isWhole ? htmlContent : clipHtml(htmlContent, EXCERPT, LINES)}
        numberOfLines={isWhole ? undefined : LINES}
        contentWidth={CONTENT_WIDTH}
        baseStyle={TEXT}
      />
      {!isShort && (
        <Pressable role="button" aria-expanded={isSeeMore} hitSlop={12} onPress={toggleSeeMore}>
          <Text type="brandLabel" style={styles.link}>
            {t(isSeeMore ? 'See less' : 'See more').toUpperCase()}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { gap: CustomSpacing(16), padding: CustomSpacing(16), backgroundColor: Colors.WHITE },
  link: { color: Colors.FLAMINGO },
});
