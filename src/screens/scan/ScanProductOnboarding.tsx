import { useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { images } from '@/assets';
import { GlobalButton, HostedImage, PaginationDot, Spacer, Text } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing, dimensions, Layout, TEXT_SIZE } from '@/theme';

const SLIDES = [
  { picture: images.SCAN_PRODUCT, heading: 'SCAN_PRODUCT', text: 'SCAN_PRODUCT_SUB' },
  { picture: images.SCAN_QR, heading: 'SCAN_QR', text: 'SCAN_QR_SUB' },
] as const;

export function ScanProductOnboarding({ handleDone }: { handleDone: () => void }) {
  const slides = useRef<ScrollView>(null);
  const [scrollX] = useState(() => new Animated.Value(0));
  const [index, setIndex] = useState(0);
  const isLast = index === SLIDES.length - 1;
  const next = () => slides.current?.scrollTo({ x: (index + 1) * dimensions.screenWidth });

  function follow({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) {
    scrollX.setValue(contentOffset.x);
    setIndex(Math.round(contentOffset.x / dimensions.screenWidth));
  }

  return (
    <View style={Layout.flex}>
      <ScrollView
        ref={slides}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={styles.slides}
        onScroll={follow}
      >
        {SLIDES.map(({ picture, heading, text }) => (
          <View key={heading} style={styles.slide}>
            <HostedImage picture={picture} resizeMode="contain" style={styles.picture} />
            <Text role="heading" type="textBaseBold" style={[TEXT_SIZE.large, styles.centred]}>
              {t(heading)}
            </Text>
            <Text style={[styles.centred, styles.text]}>{t(text)}</Text>
          </View>
        ))}
      </ScrollView>
      <PaginationDot data={SLIDES} scrollX={scrollX} containerStyle={styles.dots} />
      <View style={styles.buttons}>
        <GlobalButton
          size="xlarge"
          label={t(isLast ? 'DONE_LONG' : 'NEXT')}
          onPress={isLast ? handleDone : next}
        />
        {isLast ? (
          <Spacer height={CustomSpacing(40)} />
        ) : (
          <GlobalButton size="xlarge" type="ghost" label={t('SKIP_LONG')} onPress={handleDone} />
        )}
      </View>
      <Spacer bottomSafeAreaHeight />
    </View>
  );
}

const styles = StyleSheet.create({
  slides: { alignItems: 'center' },
  slide: {
    alignItems: 'center',
    gap: CustomSpacing(16),
    width: dimensions.screenWidth,
    paddingHorizontal: CustomSpacing(32),
  },
  picture: { width: CustomSpacing(283), height: CustomSpacing(240) },
  centred: { textAlign: 'center' },
  text: { minHeight: CustomSpacing(63), lineHeight: CustomSpacing(21) },
  dots: { height: CustomSpacing(24) },
  buttons: { gap: CustomSpacing(8), padding: CustomSpacing(16) },
});
