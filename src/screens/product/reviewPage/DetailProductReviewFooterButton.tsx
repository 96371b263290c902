import { observer } from 'mobx-react-lite';
import { FooterBar, GlobalButton, HStack } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing } from '@/theme';

interface FooterProps {
  /** The variant can be bought in the shop now. */
  availableTavrine: boolean;
  isReviewed?: boolean;
  showAddReview: boolean;
  isAdding: () => boolean;
  onAddReviewPress: () => void;
  onAddToBagPress: () => void;
}

export const DetailProductReviewFooterButton = observer((props: FooterProps) => {
  const { availableTavrine, isReviewed, showAddReview, isAdding, onAddReviewPress, onAddToBagPress } = props;
  return (
    <FooterBar>
      <HStack gap={CustomSpacing(8)}>
        {showAddReview && (
          <GlobalButton
            flex
            type="black"
            size="xlarge"
            disabled={isReviewed}
            label={t(isReviewed ? 'REVIEWED' : 'Add Review')}
            onPress={onAddReviewPress}
          />
        )}
        {availableTavrine && (
          <GlobalButton
            flex
            size="xlarge"
            busy={isAdding()}
            label={t('add_to_bag')}
            onPress={onAddToBagPress}
          />
        )}
      </HStack>
    </FooterBar>
  );
});
