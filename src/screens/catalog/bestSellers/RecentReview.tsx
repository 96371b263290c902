import { Pressable, StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { GlobalButton, Image, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { ReviewedBestSeller } from '@/types/bestSeller';
import { textLengthFormater } from '@/utils/text';
import { LatestReviewBox } from './LatestReviewBox';
import { RecentReviewHeart } from './RecentReviewHeart';

interface RecentReviewProps {
  data: ReviewedBestSeller;
  handleAddToCard: (product: ReviewedBestSeller) => void;
  handleProductDetail: (product: ReviewedBestSeller) => void;
  isBestSeller?: boolean;
}

/** A best seller with its latest review. */
export function RecentReview({
  data,
  handleAddToCard,
  handleProductDetail,
  isBestSeller,
}: RecentReviewProps) {
  const openProduct = () => handleProductDetail(data);

  return (
    <View role="article" style={styles.card}>
      <Pressable role="link" accessibilityLabel={data.name} style={styles.picture} onPress={openProduct}>
        <Image
          source={{ uri: data.images?.[0]?.url }}
          defaultSource={images.DEFAULT_AVATAR}
          style={styles.image}
        />
      </Pressable>
      <View style={styles.heart}>
        <RecentReviewHeart product={data} />
      </View>
      <GlobalButton
        size="medium"
        isCapitalize={false}
        label={t('ADD TO BAG')}
        buttonStyle={styles.button}
        onPress={() => handleAddToCard(data)}
      />
      <Pressable role="link" style={styles.names} onPress={openProduct}>
        <Text type="textBaseBold" numberOfLines={1} style={styles.line}>
          {textLengthFormater(data.brand?.name?.toUpperCase(), 17)}
        </Text>
        <Text numberOfLines={1} style={styles.line}>
          {textLengthFormater(data.name, 22)}
        </Text>
      </Pressable>
      <LatestReviewBox review={data.reviews} isBestSeller={isBestSeller} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: CustomSpacing(175),
    minHeight: CustomSpacing(352),
    marginRight: CustomSpacing(10),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.WHITE,
  },
  picture: { alignSelf: 'center', marginTop: CustomSpacing(8) },
  image: { width: CustomSpacing(105), height: CustomSpacing(105) },
  heart: { position: 'absolute', top: CustomSpacing(16), right: CustomSpacing(5) },
  button: {
    width: CustomSpacing(151),
    alignSelf: 'center',
    margin: CustomSpacing(10),
    backgroundColor: Colors.FLAMINGO_600,
  },
  names: { paddingHorizontal: CustomSpacing(10), paddingBottom: CustomSpacing(10) },
  line: { lineHeight: CustomSpacing(20) },
});
