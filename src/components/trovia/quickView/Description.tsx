import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSpacing } from '@/theme';
import { clipHtml } from '@/utils/clipHtml';
import { HtmlText } from '../../HtmlText/HtmlText';
import { TextLink } from '../../TextLink/TextLink';

const CHARACTERS = 180;
const LINES = 3;
const TEXT = { lineHeight: CustomSpacing(20) };

export function Description({ html }: { html: string }) {
  const [isExpanded, setExpanded] = useState(false);
  const clipped = useMemo(() => clipHtml(html, CHARACTERS, LINES), [html]);

  return (
    <View style={styles.block}>
      {isExpanded ? (
        <HtmlText html={html} baseStyle={TEXT} />
      ) : (
        <View style={styles.collapsed}>
          <HtmlText html={clipped} baseStyle={TEXT} numberOfLines={LINES} />
        </View>
      )}
      {clipped !== html && (
        <TextLink
          label={isExpanded ? 'SEE LESS' : 'SEE MORE'}
          style={styles.toggle}
          onPress={() => setExpanded(!isExpanded)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: CustomSpacing(8) },
  // The line limit counts for each block of the markup, not for all of them.
  collapsed: { maxHeight: LINES * TEXT.lineHeight, overflow: 'hidden' },
  toggle: { alignSelf: 'flex-start' },
});
