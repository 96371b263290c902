import { useNavigation } from '@react-navigation/native';
import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Carousel, GlobalButton, Image, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions } from '@/theme';
import type { Product } from '@/types/product';
import { EGiftHeart } from './EGiftHeart';

export const EGiftCard = memo(function EGiftCard({ item }: { item: Product }) {
  const navigation = useNavigation();
  const [width, setWidth] = useState(dimensions.screenWidth / 2 - CustomSpacing(16));
  const { _id: id, name, slug = id, brand, images = [], price_range } = item;
  const handleOnPress = () =>
    navigation.navigate('ProductDetailEGiftStepOneScreen', { id, title: name, slug });

  return (
    <View
      style={styles.tile}
      onLayout={({ nativeEvent }) => setWidth((last) => nativeEvent.layout.width || last)}
    >
      {/* Keyed, so that a recycled tile starts on its own first picture. */}
      <Carousel
        key={id}
        noAutoScroll
        isPinkDotStyle
        isShowSpacerNoDot
        data={images}
        maxData={3}
        cardWidth={width}
        renderItem={({ item: { url } }) => (
          <Pressable role="button" aria-label={name} onPress={handleOnPress}>
            <Image
              source={{ uri: url }}
              resizeMode="cover"
              style={[styles.picture, { width, height: (width * 2) / 3 }]}
            />
          </Pressable>
        )}
      />
      <GlobalButton
        size="medium"
        label={t('Add to bag')}
        icon={svgIcons.BAG_ICON}
        iconFill={Colors.WHITE}
        iconWidth={14}
        iconHeight={14}
        onPress={handleOnPress}
      />
      <Pressable role="link" style={styles.labels} onPress={handleOnPress}>
        <Text type="brandLabel" numberOfLines={1}>
          {brand?.name?.toUpperCase()}
        </Text>
        <Text numberOfLines={1}>{name}</Text>
        <Text type="textBaseSmallBold" numberOfLines={1}>
          {price_range}
        </Text>
      </Pressable>
      <View style={styles.heart}>
        <EGiftHeart product={item} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  tile: { gap: CustomSpacing(8), margin: CustomSpacing(6) },
  picture: { overflow: 'hidden', borderRadius: CustomSpacing(8) },
  labels: { gap: CustomSpacing(4) },
  heart: { position: 'absolute', top: CustomSpacing(8), right: CustomSpacing(8) },
});
