import { Image, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions, FONT_FAMILY, Layout } from '@/theme';
import type { ProductReview } from '@/types/review';
import { Icon } from '../../icons/Icon';
import { Text } from '../../Text/Text';
import { ExpertReviewShareCard } from './ExpertReviewShareCard';
import { EXPERT_POSTER_FORMS } from './expertPosterForms';
import { ReviewShareBottom } from './ReviewShareBottom';

export function ExpertPoster({
  data,
  form,
}: {
  data: ProductReview;
  form: keyof typeof EXPERT_POSTER_FORMS;
}) {
  const { frame, art, artPlace, ornaments, card, productBox, message } = EXPERT_POSTER_FORMS[form];
  return (
    <View style={[styles.poster, frame]}>
      {form === 'standard' && <ReviewShareBottom />}
      <View style={[Layout.positionAbsolute, artPlace]}>
        <Icon {...art} />
      </View>
      {ornaments.map(({ key, source, style }) => (
        <Image key={key} source={source} style={style} />
      ))}
      <View>
        <Icon xml={svgIcons.LOGO_KIVO_ROUNDED} width={114} height={32} />
      </View>
      <ExpertReviewShareCard
        data={data}
        isProductRating={data.product?.counter_review_rating ?? 0}
        style={card}
        productContainer={productBox}
      />
      <Text style={[styles.message, message]}>
        {t('Baca tried & tested review langsung dari Expert berpengalaman!')}
      </Text>
      {form === 'whatsapp' && <ReviewShareBottom type="whatsapp" />}
    </View>
  );
}

const styles = StyleSheet.create({
  poster: {
    width: dimensions.screenWidth,
    alignItems: 'center',
    backgroundColor: Colors.CREATOR_RED,
    overflow: 'hidden',
  },
  message: {
    fontFamily: FONT_FAMILY.LATO_MEDIUM,
    lineHeight: CustomSpacing(19),
    textAlign: 'center',
    color: Colors.WHITE,
  },
});
