import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { textLengthFormater } from '@/utils/text';

const FOLDED_LENGTH = 76;

export function Description({ text = '' }: { text?: string }) {
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <>
      <Text style={styles.text}>{isExpanded ? text : textLengthFormater(text, FOLDED_LENGTH)}</Text>
      {text.length > FOLDED_LENGTH && (
        <Pressable
          role="button"
          aria-expanded={isExpanded}
          hitSlop={12}
          style={styles.toggle}
          onPress={() => setIsExpanded(!isExpanded)}
        >
          <Text type="textBaseSmallBold" style={styles.label}>
            {isExpanded ? 'Read less' : 'Read more'}
          </Text>
          <View style={isExpanded && styles.turned}>
            <Icon xml={svgIcons.CHEVRON_DOWN_ICON} width={14} height={14} fill={Colors.BUTTON_RED} />
          </View>
        </Pressable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: CustomSpacing(20) },
  toggle: { ...Layout.flexRowCenter, alignSelf: 'flex-start', gap: CustomSpacing(4) },
  label: { textTransform: 'uppercase', color: Colors.BUTTON_RED },
  turned: { transform: [{ rotate: '180deg' }] },
});
