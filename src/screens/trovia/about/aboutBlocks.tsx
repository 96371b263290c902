import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Chevron, Icon, InlineLink, Text } from '@/components';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { FAQ, type Sentence, STEPS, TERMS } from './aboutTexts';

function Emphasized({ text, bold }: Sentence) {
  const [first, ...rest] = text.split('$0');
  return (
    <Text style={styles.paragraph}>
      {first}
      <Text type="textBaseBold">{bold}</Text>
      {rest.join('')}
    </Text>
  );
}

export const HowToList = () =>
  STEPS.map(({ icon, title, ...sentence }) => (
    <View key={title} style={[styles.card, styles.row]}>
      <Icon xml={icon} width={50} height={50} />
      <View style={Layout.flex}>
        <Text type="baseMediumBold">{title}</Text>
        <Emphasized {...sentence} />
      </View>
    </View>
  ));

function FAQItem({ title, ...answer }: Sentence & { title: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.card}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        hitSlop={16}
        style={styles.row}
        onPress={() => setOpen(!isOpen)}
      >
        <Icon xml={svgIcons.TROVIA_STAR_FAQ_ITEM} width={16} height={16} />
        <Text type="baseMediumBold" style={Layout.flex}>
          {title}
        </Text>
        <Chevron isOpen={isOpen} />
      </Pressable>
      {isOpen && <Emphasized {...answer} />}
    </View>
  );
}

export const AboutKivoTrovia = () => FAQ.map((entry) => <FAQItem key={entry.title} {...entry} />);

const Term = ({ number, children }: { number: number; children: ReactNode }) => (
  <View style={Layout.flexRow}>
    <Text style={styles.paragraph}>{`${number}. `}</Text>
    <Text style={[Layout.flex, styles.paragraph, styles.justified]}>{children}</Text>
  </View>
);

export const TnC = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.card}>
    <Text role="heading" type="baseMediumBold">
      Syarat & Ketentuan
    </Text>
    {TERMS.map((term, index) => (
      <Term key={term} number={index + 1}>
        {term}
      </Term>
    ))}
    <Term number={TERMS.length + 1}>
      {'Baca tentang FAQ KIVO Points '}
      <InlineLink style={styles.link} onPress={onPress}>
        di sini
      </InlineLink>
    </Term>
    <Text type="textBaseSmall" style={styles.justified}>
      <Text type="textBaseSmallBold">{'Disclaimer: '}</Text>
      Kivo dan Tavrine berhak mengubah syarat dan ketentuan KIVO Trovia sewaktu-waktu tanpa pemberitahuan
      kepada pengguna.
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: CustomSpacing(8),
    padding: CustomSpacing(16),
    borderRadius: 12,
    backgroundColor: Colors.WHITE,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(12) },
  paragraph: { lineHeight: CustomSpacing(20) },
  justified: { textAlign: 'justify' },
  link: { textDecorationLine: 'underline' },
});
