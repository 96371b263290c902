import { StyleSheet, View } from 'react-native';
import { HtmlText, ImageUriRealSize, Text } from '@/components';
import { BANNER_RATIOS } from '@/components/campaign/metrics';
import { CONTENT_WIDTH, Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE, PAGE_MARGIN } from '@/theme';
import type { SectionTitle } from '@/types/campaign';
import { BLOCK_GAP } from '../metrics';
import { titleContent } from './titleContent';

/** The centred heading of the first generation's blocks. It keeps the gap above its block. */
export const SerifTitle = ({ children }: { children: string }) => (
  <Text role="heading" style={styles.serif}>
    {children}
  </Text>
);

const look = (fontFamily: string, fontSize: number, boldSize: number) => ({
  baseStyle: { fontFamily, fontSize, color: Colors.BLACK_NEUTRAL_900 },
  tagsStyles: { strong: { fontFamily: FONT_FAMILY.LATO_BOLD, fontSize: boldSize } },
});

const LOOKS = {
  small: look(FONT_FAMILY.LATO_REGULAR, FONT_SIZE.small, FONT_SIZE.regular),
  regular: look(FONT_FAMILY.LATO_REGULAR, FONT_SIZE.regular, FONT_SIZE.regular),
  large: look(FONT_FAMILY.LATO_BOLD, FONT_SIZE.large, FONT_SIZE.large),
};

interface HomepageTextImageTitleProps {
  record?: SectionTitle;
  firstName?: string | null;
  defaultHTML: string;
  size?: keyof typeof LOOKS;
}

/** A heading that the back office sets: a picture, or a text that may greet the user. */
export function HomepageTextImageTitle({ size = 'regular', ...title }: HomepageTextImageTitleProps) {
  const { picture, html } = titleContent(title);
  return (
    <View role="heading">
      {picture ? (
        <ImageUriRealSize useCdn expectedRatio={BANNER_RATIOS.title} source={{ uri: picture }} />
      ) : (
        <HtmlText html={html} contentWidth={CONTENT_WIDTH} {...LOOKS[size]} />
      )}
    </View>
  );
}

/** The same heading on the page's margins, with the gap above its block. */
export const BlockTitle = (props: HomepageTextImageTitleProps) => (
  <View style={styles.block}>
    <HomepageTextImageTitle {...props} />
  </View>
);

const styles = StyleSheet.create({
  serif: {
    marginTop: BLOCK_GAP,
    marginBottom: CustomSpacing(14),
    fontFamily: FONT_FAMILY.SVN_DMSERIF_REGULAR,
    fontSize: FONT_SIZE.large,
    color: Colors.BLACK_NEUTRAL_900,
    textAlign: 'center',
  },
  block: { marginTop: BLOCK_GAP, marginBottom: CustomSpacing(12), marginHorizontal: PAGE_MARGIN },
});
