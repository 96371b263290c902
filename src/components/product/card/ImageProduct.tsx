import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, Layout } from '@/theme';
import { Image } from '../../Image/Image';
import { Text } from '../../Text/Text';

interface ImageProductProps {
  image?: string;
  productFrame?: string;
  specialLabel: string;
  isDisable: boolean;
}

function SpecialLabelBadge({ label, isDisable }: { label: string; isDisable: boolean }) {
  if (!label) return null;
  return (
    <View style={[styles.pill, isDisable && styles.disabledPill]}>
      <Text
        type="textBaseSmallBold"
        numberOfLines={1}
        style={[styles.label, isDisable && styles.disabledLabel]}
      >
        {label.toUpperCase()}
      </Text>
    </View>
  );
}

export function ImageProduct({ image, productFrame, specialLabel, isDisable }: ImageProductProps) {
  return (
    <View>
      <View style={isDisable && styles.faded}>
        <Image source={{ uri: image }} style={styles.picture} />
        {productFrame ? (
          <Image
            source={{ uri: productFrame }}
            defaultSource={null}
            useLoader={false}
            style={StyleSheet.absoluteFill}
          />
        ) : null}
      </View>
      <SpecialLabelBadge label={specialLabel} isDisable={isDisable} />
    </View>
  );
}

export function OverLay({
  isShowOutOfStock,
  isShowFlashSaleEnd,
}: Record<'isShowOutOfStock' | 'isShowFlashSaleEnd', boolean>) {
  if (!isShowOutOfStock && !isShowFlashSaleEnd) return null;
  return (
    <View style={[StyleSheet.absoluteFill, Layout.flexCenterMid]}>
      <View style={[styles.disc, Layout.flexCenterMid]}>
        <Text type="textBaseSmallBold" style={styles.discText}>
          {t(isShowOutOfStock ? 'PRODUCT_GRID_OUT_OF_STOCK' : 'PRODUCT_GRID_FLASH_SOLD')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 1, borderRadius: CustomSpacing(6) },
  faded: { opacity: 0.5 },
  pill: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: CustomSpacing(2),
    borderRadius: CustomSpacing(10),
    backgroundColor: Colors.FLAMINGO_200,
  },
  disabledPill: { backgroundColor: Colors.PALE_PINK_LIGHT },
  label: { fontSize: FONT_SIZE.xs, letterSpacing: 1, textAlign: 'center' },
  disabledLabel: { color: Colors.CHARCOAL_300 },
  disc: {
    width: CustomSpacing(72),
    height: CustomSpacing(72),
    borderRadius: CustomSpacing(36),
    backgroundColor: Colors.BLACK_50,
  },
  discText: { fontSize: FONT_SIZE.fontSize11, color: Colors.WHITE, textAlign: 'center' },
});
