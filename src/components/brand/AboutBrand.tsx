import { StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { Brand } from '@/types/brand';
import { textOverflowEllipsis } from '@/utils/text';
import { HtmlText } from '../HtmlText/HtmlText';
import { Image } from '../Image/Image';
import { Text } from '../Text/Text';

/** No screen shows it today. */
export function AboutBrand({ data }: { data?: Pick<Brand, 'name' | 'logo' | 'description'> | null }) {
  if (!data) return null;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text role="heading" type="textBaseBold" style={Layout.flex}>
          About the brand
        </Text>
        <Text type="textBaseBold" style={styles.label}>
          view brand
        </Text>
      </View>
      <View style={styles.row}>
        <Image source={{ uri: data.logo }} style={styles.logo} />
        <View style={styles.texts}>
          <Text type="textDecorativeBold">{data.name}</Text>
          <HtmlText html={textOverflowEllipsis(data.description, 90)} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: CustomSpacing(12),
    padding: CustomSpacing(16),
    borderWidth: 1,
    borderRadius: CustomSpacing(4),
    borderColor: Colors.NEUTRAL_300,
  },
  row: { ...Layout.flexRowCenter, gap: CustomSpacing(12) },
  label: { color: Colors.BUTTON_RED },
  logo: { width: CustomSpacing(64), height: CustomSpacing(64) },
  texts: { flex: 1, gap: CustomSpacing(4) },
});
