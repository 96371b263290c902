import { StyleSheet, View } from 'react-native';
import { ReadMoreCard, ReadMoreLink, ReviewPhotoStrip, Text, useSheet } from '@/components';
import { CustomSpacing } from '@/theme';
import type { ProductReview } from '@/types/review';
import { cleanText } from '@/utils/text';
import { createCombinationString } from '@/utils/variantTexts';

const LONG_TEXT = 120;
const MAX_PICTURES = 6;

/** A popular review's text, above the pictures of its product: on purpose not the review's own. */
export function PopularReviewContent({ data }: { data: ProductReview }) {
  const readMore = useSheet();
  const { details = '', product } = data;
  const pictures = product?.images ?? [];
  const onReadMore = details.length > LONG_TEXT ? readMore.present : undefined;

  return (
    <>
      <View>
        <Text numberOfLines={3} style={styles.text} onPress={onReadMore}>
          {cleanText(details)}
        </Text>
        <ReadMoreLink inBrackets onPress={onReadMore} />
      </View>
      <ReviewPhotoStrip
        inDays
        counterMark=" / "
        hidesRest={pictures.length <= MAX_PICTURES}
        data={{ ...data, images: pictures.slice(0, MAX_PICTURES).map(({ url = '' }) => ({ name: url })) }}
      />
      <ReadMoreCard
        showBadgeInHorizontal
        innerRef={readMore.ref}
        close={readMore.close}
        data={data}
        isProductRating={Number(data.average_rating ?? 0).toFixed(1)}
        attributeProduct={createCombinationString(product)}
      />
    </>
  );
}

const styles = StyleSheet.create({ text: { lineHeight: CustomSpacing(22) } });
