import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { images, svgIcons } from '@/assets';
import { AlertModal, Icon, Image, Text } from '@/components';
import { Colors, CustomSpacing, FONT_SIZE, Layout } from '@/theme';
import { useCountryDetection } from './useCountryDetection';

const DISCLOSURE =
  'KIVO by Tavrine collects location data to enable personalized deals, special promotions, and enhanced store experiences. We only access your location while the app is in use.';

export function WalkthroughScreen() {
  const { isDisclosing, allow, deny } = useCountryDetection();
  return (
    <SafeAreaView style={styles.screen}>
      <Icon xml={svgIcons.LOGO_KIVO} width={90} height={20} />
      <View style={styles.middle}>
        <View style={Layout.flexCenterMid}>
          <Image source={images.BG_WALKTHROUGH} useLoader={false} style={styles.backdrop} />
          <Animated.View style={motion.spin}>
            <Icon xml={svgIcons.LOADER_WALKTHROUGH} width={100} height={100} />
          </Animated.View>
        </View>
        <Text type="textBaseBold" style={styles.title}>
          Please wait
        </Text>
        <Text>Your beauty experience is starting soon</Text>
      </View>
      {/* Not a ConfirmDialog: the back button allows, too. */}
      <AlertModal
        isVisible={isDisclosing}
        title="Location Access Needed"
        message={DISCLOSURE}
        primaryLabel="Deny"
        onConfirm={deny}
        secondaryLabel="Allow"
        onRequestClose={allow}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: CustomSpacing(32),
    backgroundColor: Colors.PINK_LAVENDER_BLUSH,
  },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: CustomSpacing(8) },
  backdrop: { position: 'absolute', width: CustomSpacing(150), height: CustomSpacing(100) },
  title: { marginTop: CustomSpacing(16), fontSize: FONT_SIZE.xlarge, color: Colors.BUTTON_RED },
});

const motion = css.create({
  spin: {
    animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
    animationDuration: 830,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  },
});
