import { StyleSheet, View } from 'react-native';
import { CustomSpacing } from '@/theme';
import type { ProductReview } from '@/types/review';
import { createCombinationString } from '@/utils/variantTexts';
import { useSheet } from '../../BaseModal/useSheet';
import { Text } from '../../Text/Text';
import { ReadMoreLink } from '../parts/ReadMoreLink';
import { VariantPill } from '../parts/VariantPill';
import { ReviewPhotoStrip } from '../photos/ReviewPhotoStrip';
import { ReadMoreCard } from '../readMore/ReadMoreCard';
import { authorOf, type ReviewCardSource, type ReviewCardType } from '../reviewRecord';
import { EditedNote } from './EditedNote';
import { excerptOf } from './excerpt';
import { ReviewedProductBlock } from './ReviewedProductBlock';

export interface ReviewProductSectionProps {
  data: ProductReview;
  type?: ReviewCardType;
  source?: ReviewCardSource;
  hideProduct?: boolean;
  hideAttributeProduct?: boolean;
  /** Hides the "read more" link. */
  isFromProfile?: boolean;
  /** The feed's form with the link after the text. */
  newsfeedSemua?: boolean;
  /** The feed's form with the link in brackets under the text. */
  isBracketReadMore?: boolean;
  /** In the feed's two forms. */
  numberOfLines?: number;
  showEdited?: boolean;
  useLoader?: boolean;
}

const LINES = 5;

/** The reviewed product and variant, the review's text and its photos. */
export function ReviewProductSection({
  data,
  type,
  source,
  hideProduct,
  hideAttributeProduct,
  isFromProfile,
  newsfeedSemua,
  isBracketReadMore,
  numberOfLines = LINES,
  showEdited,
  useLoader,
}: ReviewProductSectionProps) {
  const readMore = useSheet();
  const variant = createCombinationString(data.product);
  const linkUnderText = isBracketReadMore ? 'brackets' : 'plain';
  const mode = newsfeedSemua ? 'inline' : linkUnderText;
  const { text, hasMore } = excerptOf(data.details ?? '', mode);
  const isRoomy = mode === 'inline' || (mode === 'plain' && source === 'expertscreen');
  const link = !isFromProfile && (
    <ReadMoreLink inBrackets={mode === 'brackets'} onPress={hasMore ? readMore.present : undefined} />
  );

  return (
    <View style={styles.section}>
      {!hideProduct && data.product && (
        <ReviewedProductBlock
          product={data.product}
          isByExpert={authorOf(data)?.is_expert_reviewer}
          {...{ type, isFromProfile, useLoader }}
        />
      )}
      {!hideAttributeProduct && <VariantPill variant={variant} swatchSize={18} useLoader={useLoader} />}
      <View style={styles.text}>
        <Text numberOfLines={mode === 'plain' ? LINES : numberOfLines} style={isRoomy && styles.roomy}>
          {text} {mode === 'inline' && link}
        </Text>
        {mode !== 'inline' && link}
        {showEdited && <EditedNote data={data} />}
      </View>
      <ReviewPhotoStrip data={data} useLoader={useLoader} />
      <ReadMoreCard
        innerRef={readMore.ref}
        close={readMore.close}
        data={data}
        attributeProduct={variant}
        isProductRating={data.average_rating}
        showBadgeInHorizontal
        showuserBadgeInline={source === 'MostRelevantReviews'}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: CustomSpacing(12) },
  text: { gap: CustomSpacing(4) },
  roomy: { lineHeight: CustomSpacing(22) },
});
