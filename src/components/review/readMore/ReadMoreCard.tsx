import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { ProductReview } from '@/types/review';
import { cleanText, toTitleCase } from '@/utils/text';
import { BaseModal } from '../../BaseModal/BaseModal';
import type { SheetHandle } from '../../BaseModal/types';
import { Divider } from '../../Divider/Divider';
import { Icon } from '../../icons/Icon';
import { RatingStar } from '../../RatingStar/RatingStar';
import { Spacer } from '../../Spacer/Spacer';
import { Text } from '../../Text/Text';
import { ScoreLine } from '../parts/ScoreLine';
import { type VariantLabel, VariantPill } from '../parts/VariantPill';
import { ReviewPhotoStrip } from '../photos/ReviewPhotoStrip';
import { authorOf } from '../reviewRecord';
import { type ExpertBadgePlacement, ExpertByline } from './ExpertByline';

interface WholeReviewProps extends ExpertBadgePlacement {
  data: Omit<ProductReview, '_id' | 'product'>;
  /** The score beside a shopper's name. */
  isProductRating?: number | string;
  attributeProduct?: VariantLabel | null;
  isHideImage?: boolean;
}

interface ReadMoreCardProps extends WholeReviewProps {
  innerRef: Ref<SheetHandle>;
  close: () => void;
}

/** The sheet with a review's whole text. */
export function ReadMoreCard({ innerRef, close, ...review }: ReadMoreCardProps) {
  const title = authorOf(review.data)?.is_expert_reviewer ? 'READ MORE REVIEW BY EXPERT' : 'READ MORE REVIEW';
  return (
    <BaseModal
      innerRef={innerRef}
      enableDynamicSizing
      scrollable
      headerParams={{ title: toTitleCase(t(title)) }}
      onClose={close}
    >
      <WholeReview {...review} />
      <Spacer bottomSafeAreaHeight />
    </BaseModal>
  );
}

function WholeReview({
  data,
  isProductRating,
  attributeProduct,
  isHideImage = true,
  ...badge
}: WholeReviewProps) {
  const author = authorOf(data);
  if (!author) return null;

  const variant = <VariantPill variant={attributeProduct} />;
  const body = (
    <>
      <Text style={styles.text}>{cleanText(data.details ?? '')}</Text>
      {!isHideImage && <ReviewPhotoStrip data={data} />}
    </>
  );

  if (!author.is_expert_reviewer) {
    return (
      <View style={styles.review}>
        <ScoreLine rating={isProductRating} isVerified={data.is_verified_purchase} name={author.name} />
        {variant}
        <View style={styles.edgeToEdge}>
          <Divider size={1} color={Colors.NEUTRAL_300} />
        </View>
        {body}
      </View>
    );
  }

  return (
    <View style={styles.review}>
      <ExpertByline expert={author} {...badge} />
      <View style={styles.quotation}>
        <View style={styles.quoteMark}>
          <Icon xml={svgIcons.QUOTE_ICON} width={36} height={36} />
        </View>
        {variant}
        {Number(data.average_rating) > 0 && <RatingStar rating={data.average_rating} />}
        {body}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  review: { gap: CustomSpacing(12), paddingHorizontal: CustomSpacing(16) },
  edgeToEdge: { marginHorizontal: CustomSpacing(-16) },
  text: { lineHeight: CustomSpacing(22) },
  quotation: {
    gap: CustomSpacing(12),
    marginTop: CustomSpacing(8),
    padding: CustomSpacing(16),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.WHITE_SNOW,
  },
  quoteMark: { position: 'absolute', top: CustomSpacing(-18), right: CustomSpacing(16) },
});
