import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Image } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { ProductImage } from '@/types/product';
import { CARD } from '../common/CardFace';

interface TemplateStripProps {
  templates?: ProductImage[];
  selected?: string;
  onSelect: (url: string) => void;
}

export const TemplateStrip = ({ templates = [], selected, onSelect }: TemplateStripProps) => (
  <ScrollView
    horizontal
    role="radiogroup"
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.row}
  >
    {templates.map(({ url }, index) => (
      <Pressable
        key={url}
        role="radio"
        aria-label={`${t('Card design')} ${index + 1}`}
        aria-checked={url === selected}
        style={styles.thumbnail}
        onPress={() => onSelect(url)}
      >
        <Image source={{ uri: url }} resizeMode="cover" style={Layout.flex} />
        {url === selected && (
          <View style={[StyleSheet.absoluteFill, styles.veil]}>
            <Icon xml={svgIcons.ICON_CHECK_ALT} width={16} height={16} />
          </View>
        )}
      </Pressable>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: { gap: CustomSpacing(11) },
  thumbnail: {
    width: CARD.width / 5,
    height: CARD.height / 5,
    overflow: 'hidden',
    borderRadius: CustomSpacing(4),
  },
  veil: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.BLACK_50 },
});
