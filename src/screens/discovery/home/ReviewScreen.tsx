import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FilterBar, InOrder, LoadingOverlay, Page, SearchBar } from '@/components';
import { afterInteractions } from '@/platform/afterInteractions';
import { RefreshControl } from '@/platform/RefreshControl';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import { isVietnam } from '@/utils/session';
import { AddReviewButton, useShownAtRest } from './AddReviewButton';
import { ReviewScreenPlaceholder } from './ReviewScreenPlaceholder';
import { activeSections } from './sectionTable';
import { useReviewHome } from './useReviewHome';

/** The sections and their requests wait for the switch of tabs to end. */
export function ReviewScreen() {
  const [isReady, setReady] = useState(false);
  useEffect(() => afterInteractions(() => setReady(true)), []);
  return isReady ? <ReviewHome /> : <ReviewScreenPlaceholder />;
}

const ReviewHome = observer(() => {
  const { shopStore } = useStores();
  const { top, bottom } = useSafeAreaInsets();
  const { refreshing, onRefresh } = useReviewHome();
  const [hasScrolled, setScrolled] = useState(false);
  const button = useShownAtRest();
  const inVietnam = isVietnam();

  return (
    <Page>
      <View style={[styles.header, { paddingTop: top + CustomSpacing(12) }]}>
        <LinearGradient
          colors={[Colors.FLAMINGO, Colors.FLAMINGO_200]}
          style={[styles.band, inVietnam ? styles.wholeBand : styles.bandBehindBar]}
        />
        <SearchBar />
        {!inVietnam && <FilterBar type="explore" source="ReviewScreen" />}
      </View>
      <ScrollView
        testID="review-home"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + CustomSpacing(100) }}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
        scrollEventThrottle={100}
        onScrollBeginDrag={() => {
          setScrolled(true);
          button.hide();
        }}
        onScroll={() => {
          setScrolled(true);
          button.showSoon();
        }}
        onScrollEndDrag={button.showSoon}
        onMomentumScrollEnd={button.show}
      >
        <InOrder>
          {activeSections({ inVietnam, hasScrolled }).map(({ type, Section }) => (
            <Section key={type} refreshing={refreshing} />
          ))}
        </InOrder>
      </ScrollView>
      <AddReviewButton isShown={button.isShown} />
      <LoadingOverlay useBox show={shopStore.bag.updateCartLoading} />
    </Page>
  );
});

const styles = StyleSheet.create({
  header: { gap: CustomSpacing(8), paddingHorizontal: PAGE_MARGIN, paddingBottom: CustomSpacing(12) },
  band: { position: 'absolute', top: 0, left: 0, right: 0 },
  wholeBand: { bottom: 0 },
  bandBehindBar: { bottom: CustomSpacing(36) },
});
