import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import {
  CheckRow,
  Divider,
  FilterPill,
  GlobalButton,
  IconButton,
  RatingStar,
  Spacer,
  Text,
} from '@/components';
import { t } from '@/i18n';
import { Modal } from '@/platform/Modal';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { BeautyTagGroup } from '@/types/beauty';
import { LIST_RATING } from '@/utils/reviewFilters';
import { ReviewBeautyProfileTag } from './ReviewBeautyProfileTag';
import { type ProductFilterOptions, useProductFilter } from './useProductFilter';

interface FilterPageProps extends ProductFilterOptions {
  beautyProfileTags?: BeautyTagGroup[] | null;
}

const TAG_GROUPS = ['Jenis Kulit', 'Kondisi Kulit'];

/** The filter page of the review side's product lists. Every opening starts from the caller's choices. */
export const ModalReviewBrandFilterProduct = ({
  visible,
  ...page
}: FilterPageProps & { visible: boolean }) => (
  <Modal visible={visible} animationType="slide" onRequestClose={page.onClose}>
    <FilterPage {...page} />
  </Modal>
);

function FilterPage({ beautyProfileTags, ...options }: FilterPageProps) {
  const filter = useProductFilter(options);

  return (
    <View style={styles.page}>
      <Spacer topSafeAreaHeight />
      <View style={styles.header}>
        <Text role="heading" type="title">
          {t('Filter')}
        </Text>
        <IconButton
          accessibilityLabel={t('Close')}
          iconSource={svgIcons.CLOSE_ICON}
          width={17}
          height={17}
          fill={Colors.BLACK}
          containerStyle={styles.close}
          onPress={options.onClose}
        />
      </View>
      <ScrollView alwaysBounceVertical={false} style={Layout.flex}>
        <Section title="Rating" />
        <View style={styles.ratings}>
          {LIST_RATING.map((rating) => (
            <FilterPill
              key={rating}
              label={t('Rating %s').replace('%s', String(rating))}
              isSelected={rating === filter.rating}
              borderColor={Colors.CHARCOAL_200}
              onPress={() => filter.toggleRating(rating)}
            >
              <RatingStar
                type="countStar"
                rating={rating}
                starWidth={13}
                starHeight={13}
                selected={rating === filter.rating}
              />
            </FilterPill>
          ))}
        </View>
        <Section title="Availability" />
        <CheckRow
          label="Available in Tavrine"
          isChecked={filter.isAvailable}
          boxSize={16}
          style={styles.availability}
          onPress={filter.toggleAvailability}
        />
        <Section title="Beauty Profile" />
        {TAG_GROUPS.map((heading, index) => (
          <Fragment key={heading}>
            {index > 0 && <Divider size={16} />}
            <ReviewBeautyProfileTag
              heading={heading}
              data={beautyProfileTags?.find(({ name }) => name === heading)?.subtags}
              selectedTagList={filter.tags}
              onTagPressed={filter.toggleTag}
            />
          </Fragment>
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <GlobalButton flex type="outline" size="xlarge" label={t('RESET')} onPress={filter.reset} />
        <GlobalButton flex size="xlarge" label={t('Apply filter')} onPress={filter.apply} />
      </View>
      <Spacer bottomSafeAreaHeight />
    </View>
  );
}

const Section = ({ title }: { title: string }) => (
  <>
    <Divider size={16} />
    <Text role="heading" type="ratingLabel" style={styles.sectionTitle}>
      {title}
    </Text>
  </>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  header: { height: CustomSpacing(56), alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', left: CustomSpacing(16) },
  sectionTitle: { paddingTop: CustomSpacing(16), paddingHorizontal: PAGE_MARGIN },
  ratings: { flexDirection: 'row', flexWrap: 'wrap', gap: CustomSpacing(8), padding: CustomSpacing(16) },
  availability: {
    flexDirection: 'row-reverse',
    paddingHorizontal: PAGE_MARGIN,
    paddingVertical: CustomSpacing(16),
  },
  footer: {
    flexDirection: 'row',
    gap: CustomSpacing(8),
    paddingHorizontal: PAGE_MARGIN,
    paddingTop: CustomSpacing(16),
  },
});
