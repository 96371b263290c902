import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { Icon } from '../../icons/Icon';
import { Text } from '../../Text/Text';
import { paymentStyles } from '../parts/paymentStyles';
import { RichText } from '../parts/RichText';
import type { GuideSection } from './guides/guide';

interface InstructionProps extends GuideSection {
  isOpen: boolean;
  /** The guide's only section: always open, and without a header. */
  single: boolean;
  onPress: () => void;
}

export function Instruction({ title, content, isOpen, single, onPress }: InstructionProps) {
  if (content.length === 0) return null;
  return (
    <View style={!single && styles.section}>
      {!single && (
        <Pressable role="button" aria-expanded={isOpen} style={styles.header} onPress={onPress}>
          <RichText style={styles.title}>{title}</RichText>
          <View style={isOpen && styles.turned}>
            <Icon xml={svgIcons.ARROW_DOWN} />
          </View>
        </Pressable>
      )}
      {(single || isOpen) && (
        <View role="list" style={styles.steps}>
          {content.map((step, index) => (
            <View key={step} role="listitem" style={Layout.flexRow}>
              <Text style={[paymentStyles.paragraph, styles.number]}>{`${index + 1}. `}</Text>
              <View style={Layout.flex}>
                <RichText style={paymentStyles.paragraph}>{step}</RichText>
              </View>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { borderBottomWidth: 1, borderColor: Colors.NEUTRAL_300 },
  header: { ...Layout.flexRowBetween, paddingVertical: CustomSpacing(12) },
  title: { maxWidth: '85%' },
  turned: { transform: [{ rotate: '180deg' }] },
  steps: { gap: CustomSpacing(4), paddingBottom: CustomSpacing(20) },
  number: { minWidth: CustomSpacing(24) },
});
