import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isSmallWelcomeScreen, welcomeSlides } from '@/assets';
import { Text } from '@/components';
import { type TextKey, t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, dimensions, FONT_SIZE, Layout } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { slideCaptions } from './slideCaptions';
import { WelcomeSlide } from './WelcomeSlide';

export const WelcomeWalkthrough = observer(({ navigation }: ScreenProps<'WelcomeWalkthrough'>) => {
  const { authStore } = useStores();
  const { bottom } = useSafeAreaInsets();
  const pager = useRef<ScrollView>(null);
  const [index, setIndex] = useState(0);
  const slides = welcomeSlides(authStore.country, dimensions);
  const captions = slideCaptions(authStore.country === 'Indonesia', isSmallWelcomeScreen(dimensions));

  const next = () => pager.current?.scrollTo({ x: (index + 1) * dimensions.screenWidth });

  function finish() {
    void authStore.setPassWalkthrough('DONE');
    navigation.reset({ routes: [{ name: 'Root' }] });
  }

  return (
    <View style={styles.screen}>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) =>
          setIndex(Math.round(nativeEvent.contentOffset.x / dimensions.screenWidth))
        }
      >
        {slides.map((slide, position) => (
          <WelcomeSlide key={slide.uri} {...slide} captions={captions[position] ?? []} />
        ))}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom }]}>
        {index < slides.length - 1 ? (
          <>
            <FooterButton label="SKIP_WALKTHROUGH" disabled={index > 0} onPress={finish} />
            <FooterButton label="NEXT_WALKTHROUGH" onPress={next} />
          </>
        ) : (
          <FooterButton label="MULAI_SEKARANG" wide onPress={finish} />
        )}
      </View>
    </View>
  );
});

interface FooterButtonProps {
  label: TextKey;
  disabled?: boolean;
  wide?: boolean;
  onPress: () => void;
}

const FooterButton = ({ label, disabled, wide, onPress }: FooterButtonProps) => (
  <Pressable
    role="button"
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, wide && Layout.flex, disabled && styles.faded]}
  >
    <Text type="textDecorativeBold" style={styles.label}>
      {t(label).toUpperCase()}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.BUTTON_RED },
  footer: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderTopLeftRadius: CustomSpacing(16),
    borderTopRightRadius: CustomSpacing(16),
    backgroundColor: Colors.WHITE,
  },
  button: { alignItems: 'center', paddingVertical: CustomSpacing(20), paddingHorizontal: CustomSpacing(24) },
  faded: { opacity: 0.5 },
  label: { fontSize: FONT_SIZE.medium, letterSpacing: 1, color: Colors.BUTTON_RED },
});
