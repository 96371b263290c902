import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components';
import { Colors } from '@/theme';
import type { Mention } from '@/types/comment';
import { isMention } from './draft';

/** A comment's text with the names that were picked in the mention colour. */
export const MentionText = memo(function MentionText({
  content,
  mentions = [],
}: {
  content: string;
  mentions?: Mention[];
}) {
  const pieces = content.split(/(@\w+)/).map((text, place) => ({ text, place }));
  return (
    <Text style={styles.text}>
      {pieces.map(({ text, place }) =>
        isMention(text, mentions) ? (
          <Text key={place} style={styles.mention}>
            {text}
          </Text>
        ) : (
          text
        ),
      )}
    </Text>
  );
});

const styles = StyleSheet.create({
  text: { color: Colors.BLACK_NEUTRAL_900 },
  mention: { color: Colors.FLAMINGO_700 },
});
