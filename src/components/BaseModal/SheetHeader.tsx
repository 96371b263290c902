import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE, Layout } from '@/theme';
import { HtmlText } from '../HtmlText/HtmlText';
import { IconButton } from '../icons/IconButton';
import { Text } from '../Text/Text';
import type { SheetHeaderParams } from './types';

interface SheetHeaderProps extends SheetHeaderParams {
  /** Keeps the title to one line. */
  compact: boolean;
  onClose?: () => void;
}

const TITLE_TAGS = {
  p: {
    fontSize: FONT_SIZE.regular,
    fontFamily: FONT_FAMILY.LATO_BOLD,
    lineHeight: CustomSpacing(22),
    marginBottom: CustomSpacing(4),
  },
  li: { marginTop: CustomSpacing(-2) },
};

function firstParagraph(html: string) {
  const [first, ...others] = html.split('</p>');
  return others.join('').trim() ? `${first}...</p>` : html;
}

export function SheetHeader({
  title,
  titleStyle,
  titleBackgroundStyle,
  iconColor = Colors.BLACK,
  useHtml,
  withEllipsis = true,
  compact,
  onClose,
}: SheetHeaderProps) {
  const isCut = compact && withEllipsis;
  return (
    <View style={[styles.header, titleBackgroundStyle]}>
      <View style={Layout.flex}>
        {useHtml && typeof title === 'string' ? (
          <HtmlText
            html={isCut ? firstParagraph(title) : title}
            tagsStyles={TITLE_TAGS}
            numberOfLines={isCut ? 1 : undefined}
          />
        ) : (
          <Text
            role="heading"
            type="readmoreModal"
            numberOfLines={compact ? 1 : undefined}
            style={[compact && styles.compactTitle, titleStyle]}
          >
            {title}
          </Text>
        )}
      </View>
      <IconButton
        accessibilityLabel={t('Close')}
        iconSource={svgIcons.CLOSE_ICON}
        width={16}
        height={16}
        fill={iconColor}
        spacerSize={0}
        hitSlop={16}
        onPress={onClose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(12), padding: CustomSpacing(16) },
  // Room for the accents of Vietnamese capitals, which a one-line text would clip.
  compactTitle: { letterSpacing: 0, lineHeight: CustomSpacing(24) },
});
