import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_FAMILY, FONT_SIZE, Layout, PAGE_MARGIN } from '@/theme';
import { Divider } from '../Divider/Divider';
import { EmptyPlaceholder } from '../placeholders/EmptyPlaceholder';
import { Text } from '../Text/Text';
import { markWords, type Piece } from './keywordRules';

export const SearchDivider = () => <Divider size={8} />;

export const SearchHeading = ({ children }: PropsWithChildren) => (
  <Text role="heading" type="ratingLabel" style={styles.inset}>
    {children}
  </Text>
);

export const SearchBlock = ({
  heading,
  action,
  children,
}: PropsWithChildren<{ heading: string; action?: ReactNode }>) => (
  <View style={styles.block}>
    <View style={[Layout.flexRowBetween, styles.headingRow]}>
      <SearchHeading>{heading}</SearchHeading>
      {action}
    </View>
    {children}
  </View>
);

export const MarkedText = ({ pieces, style }: { pieces: Piece[]; style?: StyleProp<TextStyle> }) => (
  <Text style={[styles.regular, style]}>
    {pieces
      .map((piece, position) => ({ ...piece, position }))
      .map(({ text, isBold, position }) =>
        isBold ? (
          <Text key={position} style={[styles.regular, style, styles.bold]}>
            {text}
          </Text>
        ) : (
          text
        ),
      )}
  </Text>
);

interface ClosestResultsNoteProps {
  keyword: string;
  /** By default the sentence about products and brands. */
  textKey?: 'searchResultMSG' | 'searchResultUserMSG';
  /** By default, each word that holds the keyword. */
  isBold?: (word: string) => boolean;
}

export const ClosestResultsNote = ({
  keyword,
  textKey = 'searchResultMSG',
  isBold = (word) => word.includes(keyword),
}: ClosestResultsNoteProps) => (
  <View style={styles.note}>
    <MarkedText pieces={markWords(t(textKey, { searchKeyword: keyword }), isBold)} />
  </View>
);

interface NothingFoundProps {
  /** Speaks of products only, not of brands. */
  ofProducts?: boolean;
  /** Adds the button that resets the filter. */
  onReset?: () => void;
}

export const NothingFound = ({ ofProducts, onReset }: NothingFoundProps) => (
  <EmptyPlaceholder
    useDefaultChild
    useBoldTitle
    icon={svgIcons.API_ERROR_NOT_FOUND}
    spacerHeight={12}
    label={t('Sorry dear, no result found')}
    labelStyle={styles.emptyTitle}
    notes={
      ofProducts
        ? t('We cant find any product matching your search')
        : t('We cant find any brand & product matching your search')
    }
    buttonLabel={onReset && t('reset_filter')}
    style={styles.empty}
    onPress={onReset}
  />
);

/** A `total` that is not known yet has its room all the same. */
export const FoundCount = ({ total, isPlural }: { total: number | null; isPlural: boolean }) => (
  <Text style={styles.count}>
    {total === null ? ' ' : t(isPlural ? 'total_products_found' : 'total_product_found', { total })}
  </Text>
);

const styles = StyleSheet.create({
  inset: { paddingHorizontal: PAGE_MARGIN },
  block: { gap: CustomSpacing(12), paddingVertical: CustomSpacing(16) },
  headingRow: { paddingRight: CustomSpacing(16) },
  regular: { lineHeight: CustomSpacing(20), color: Colors.BLACK_NEUTRAL_900 },
  bold: { fontFamily: FONT_FAMILY.LATO_BOLD },
  note: { padding: CustomSpacing(16) },
  empty: {
    flexGrow: 0,
    flexBasis: 'auto',
    top: 0,
    paddingTop: CustomSpacing(24),
    paddingBottom: CustomSpacing(8),
    paddingHorizontal: PAGE_MARGIN,
  },
  emptyTitle: {
    fontSize: FONT_SIZE.regular,
    lineHeight: CustomSpacing(20),
    letterSpacing: 0,
    textTransform: 'none',
  },
  count: {
    paddingVertical: CustomSpacing(12),
    paddingHorizontal: PAGE_MARGIN,
    color: Colors.CHARCOAL_400,
  },
});
