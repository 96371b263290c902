import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components';
import { useStores } from '@/stores/useStores';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import { unlessDoubleTap } from '@/utils/doubleTap';
import { union } from '@/utils/lists';
import { openNotices } from './bannerRules';
import { EmergencyBannerItem } from './EmergencyBannerItem';

/** Notices of disruptions. What the user closes or expands is kept only while the home lives. */
export const EmergencyBanner = observer(() => {
  const { emergencyAnnouncementBannerData } = useStores().shopStore.banners;
  const [dismissed, setDismissed] = useState<string[]>([]);
  const [expanded, setExpanded] = useState<string[]>([]);
  const [activeIndex, setActiveIndex] = useState(0);
  const notices = openNotices(emergencyAnnouncementBannerData, dismissed);
  if (notices.length === 0) return null;

  return (
    <View style={styles.block}>
      <Carousel
        // With a card gone, the strip starts again from its first.
        key={notices.length}
        noAutoScroll
        isPinkDotStyle
        pinkDotSize={6}
        bounces={false}
        data={notices}
        dotsStyleContainer={styles.dots}
        checkActiveIndex={setActiveIndex}
        renderItem={({ item: { _id, description }, index }) => (
          <View style={[styles.page, index !== activeIndex && styles.neighbour]}>
            <EmergencyBannerItem
              content={description ?? ''}
              isSingleData={notices.length === 1}
              isShowMore={expanded.includes(_id)}
              onPressSetMore={() => setExpanded((ids) => union(ids, [_id]))}
              onPressClose={unlessDoubleTap(() => setDismissed((ids) => [...ids, _id]))}
            />
          </View>
        )}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  block: { marginTop: CustomSpacing(16) },
  page: { paddingHorizontal: PAGE_MARGIN },
  neighbour: { maxHeight: CustomSpacing(80), overflow: 'hidden' },
  dots: { position: 'absolute', left: 0, right: 0, bottom: CustomSpacing(8), pointerEvents: 'none' },
});
