import { useState } from 'react';
import { LayoutAnimation, Platform, Pressable, StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { HtmlText, Image, Text } from '@/components';
import { t } from '@/i18n';
import { CONTENT_WIDTH, Colors, CustomSpacing, FONT_SIZE, Layout, PAGE_MARGIN } from '@/theme';
import type { Brand } from '@/types/brand';
import { clipHtml } from '@/utils/clipHtml';

const FOLDED = { characters: 160, lines: 3 };
const DESCRIPTION = { fontSize: FONT_SIZE.regular, lineHeight: CustomSpacing(22) };

export function BrandDetailHeader({ data }: { data: Brand }) {
  const { name, logo, flag, country, total_products = 0 } = data;
  const description = data.description ?? '';
  const [isExpanded, setExpanded] = useState(false);

  function toggle() {
    if (Platform.OS === 'ios') LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setExpanded(!isExpanded);
  }

  return (
    <View style={styles.header}>
      <Image source={images.DEFAULT_BG_BANNER_BRANDS_DETAIL} resizeMode="cover" style={styles.banner} />
      <View style={styles.logoBox}>
        <Image source={{ uri: logo }} style={styles.logo} />
      </View>
      <Text role="heading" type="modalHeading" style={styles.name}>
        {name?.toUpperCase()}
      </Text>
      <View style={styles.facts}>
        {flag ? (
          <>
            <Image source={{ uri: flag }} resizeMode="cover" style={styles.flag} />
            <Text type="timeLabel">{country}</Text>
            <View style={styles.dot} />
          </>
        ) : null}
        <Text type="timeLabel">{`${total_products} products`}</Text>
      </View>
      <View testID="brand-description" style={styles.description}>
        <HtmlText
          hideImages
          html={isExpanded ? description : clipHtml(description, FOLDED.characters, FOLDED.lines)}
          numberOfLines={isExpanded ? undefined : FOLDED.lines}
          contentWidth={CONTENT_WIDTH}
          baseStyle={DESCRIPTION}
        />
      </View>
      {description.length > FOLDED.characters && (
        <Pressable role="button" aria-expanded={isExpanded} hitSlop={12} onPress={toggle}>
          <Text type="brandLabel" style={styles.toggle}>
            {(isExpanded ? t('See less') : t('See more')).toUpperCase()}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: CustomSpacing(8), paddingBottom: CustomSpacing(16) },
  banner: { width: '100%', height: CustomSpacing(56) },
  logoBox: {
    marginTop: -CustomSpacing(50),
    padding: CustomSpacing(4),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.WHITE,
    boxShadow: `0 2px 4px ${Colors.BLACK_20}`,
  },
  logo: { width: CustomSpacing(74), height: CustomSpacing(74) },
  name: { marginTop: CustomSpacing(4), paddingHorizontal: PAGE_MARGIN, textAlign: 'center' },
  facts: { ...Layout.flexRowCenter, gap: CustomSpacing(6) },
  flag: { width: CustomSpacing(14), height: CustomSpacing(10) },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: Colors.CHARCOAL_300 },
  description: { alignSelf: 'stretch', paddingHorizontal: PAGE_MARGIN },
  toggle: { color: Colors.NOTIF_RED },
});
