import { type ComponentProps, type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LetterIndex, LetterList, SimpleSearchBar, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import { type Narrowing, narrow } from './letterRules';

interface LetterBrowserProps<Item> extends Pick<ComponentProps<typeof LetterIndex>, 'listed' | 'mark'> {
  listing: Parameters<typeof narrow<Item>>[0];
  renderItem: (item: Item) => ReactElement;
  /** Says that there is nothing to list. */
  noneFound: string;
  hideSearch?: boolean;
  /** A second press on the chosen letter clears it. */
  canUnchoose?: boolean;
}

/** A list of names, narrowed on the phone by a search text or a letter. */
export function LetterBrowser<Item extends object>({
  listing,
  renderItem,
  noneFound,
  hideSearch,
  canUnchoose,
  ...index
}: LetterBrowserProps<Item>) {
  const [narrowing, setNarrowing] = useState<Narrowing>({ letter: '', text: '' });
  const { letter, text } = narrowing;
  const shown = narrow(listing, narrowing);

  const choose = (pressed: string) =>
    setNarrowing({ letter: canUnchoose && pressed === letter ? '' : pressed, text: '' });

  return (
    <View style={styles.browser}>
      {!hideSearch && (
        <SimpleSearchBar
          autoCapitalize="none"
          placeholder={t('Search brand name...')}
          value={text}
          hideCrossIcon={text === ''}
          style={styles.search}
          onKeywordChange={(typed) => setNarrowing({ letter: '', text: typed })}
        />
      )}
      {shown.length === 0 ? (
        <View style={styles.nothing}>
          <Text type="baseMediumBold">{t('sorryText')}</Text>
          <Text>{noneFound}</Text>
        </View>
      ) : (
        <>
          <LetterIndex {...index} disableUnlisted chosen={letter} style={styles.index} onPress={choose} />
          <View style={Layout.flex}>
            <LetterList<Item>
              key={`${letter}/${text}`}
              pinHeadings
              data={shown}
              renderItem={renderItem}
              renderHeading={(title) => (
                <Text role="heading" type="ratingLabel" style={styles.heading}>
                  {title}
                </Text>
              )}
              contentContainerStyle={styles.list}
            />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  browser: { flex: 1, backgroundColor: Colors.WHITE },
  search: {
    gap: CustomSpacing(8),
    marginHorizontal: PAGE_MARGIN,
    marginTop: CustomSpacing(16),
    paddingVertical: CustomSpacing(8),
  },
  index: { marginVertical: CustomSpacing(12), marginHorizontal: CustomSpacing(8) },
  heading: {
    paddingHorizontal: PAGE_MARGIN,
    paddingVertical: CustomSpacing(6),
    backgroundColor: Colors.NEUTRAL_100,
  },
  list: { paddingBottom: CustomSpacing(40) },
  nothing: { alignItems: 'center', gap: CustomSpacing(4), padding: CustomSpacing(48) },
});
