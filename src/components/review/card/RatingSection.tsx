import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { svgIcons } from '@/assets';
import { CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { ProductReview } from '@/types/review';
import { ExpertReviewBadge, ShopperReviewBadge } from '../../badges/reviewBadges';
import { Icon } from '../../icons/Icon';
import { RatingStar } from '../../RatingStar/RatingStar';
import { authorOf } from '../reviewRecord';
import { RatingDetails } from './RatingDetails';

interface RatingSectionProps {
  data: ProductReview;
  style?: StyleProp<ViewStyle>;
  /** For the row of stars and the row of answers. */
  containerStyle?: StyleProp<ViewStyle>;
  /** The post around it has its own side padding. */
  isNewsFeed?: boolean;
}

export function RatingSection({ data, style, containerStyle, isNewsFeed }: RatingSectionProps) {
  // Which review is open, not whether one is: a recycled row must start closed.
  const [openId, setOpenId] = useState<string>();
  const isOpen = openId === data._id;

  return (
    <View style={style}>
      <View style={[Layout.flexRowBetween, styles.inset, containerStyle]}>
        <Pressable
          role="button"
          aria-expanded={isOpen}
          hitSlop={12}
          style={styles.stars}
          onPress={() => setOpenId(isOpen ? undefined : data._id)}
        >
          <RatingStar rating={data.average_rating ?? 0} />
          <View style={isOpen && styles.turned}>
            <Icon xml={svgIcons.CHEVRON_DOWN_ICON} width={12} height={12} />
          </View>
        </Pressable>
        {authorOf(data)?.is_expert_reviewer ? (
          <ExpertReviewBadge width={110} height={20} />
        ) : (
          data.is_verified_purchase === true && <ShopperReviewBadge width={118} height={20} />
        )}
      </View>
      {isOpen && (
        <RatingDetails
          data={data}
          aspectsStyle={!isNewsFeed && styles.inset}
          answersStyle={[styles.inset, containerStyle]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: PAGE_MARGIN },
  stars: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8) },
  turned: { transform: [{ rotate: '180deg' }] },
});
