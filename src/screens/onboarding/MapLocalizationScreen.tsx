import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { images, svgIcons } from '@/assets';
import { Icon, Image, LoadingOverlay, Spacer, Text } from '@/components';
import { afterInteractions } from '@/platform/afterInteractions';
import { Colors, CustomSpacing, dimensions, FONT_SIZE } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { RegionButtons } from './RegionButtons';
import { useCountrySwitch } from './useCountrySwitch';

export function MapLocalizationScreen({ route }: ScreenProps<'MapLocalizationScreen'>) {
  const { isBusy, choose } = useCountrySwitch(route.params?.source === 'walkthrough');
  const [isReady, setIsReady] = useState(false);
  useEffect(() => afterInteractions(() => setIsReady(true)), []);

  if (!isReady) return <LoadingOverlay show />;
  return (
    <View style={styles.screen}>
      <Image source={images.MAP_LOCATION} useLoader={false} style={styles.map} />
      <View style={styles.titleRow}>
        <Text role="heading" type="dmSherrifRegular" style={styles.title}>
          Pick Your Location
        </Text>
        <Icon xml={svgIcons.SPARKLE_ICON} width={24} height={24} />
      </View>
      <Text style={styles.tagline}>Your place to shop and share reviews!</Text>
      <Text type="textBaseBold" style={styles.prompt}>
        Please select your location :
      </Text>
      <RegionButtons onChoose={choose} />
      <Spacer bottomSafeAreaHeight />
      <LoadingOverlay show={isBusy} useBox />
    </View>
  );
}

const { screenWidth } = dimensions;

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'flex-end',
    paddingHorizontal: CustomSpacing(24),
    paddingBottom: CustomSpacing(56),
    backgroundColor: Colors.LAVENDER_BLUSH_4,
    overflow: 'hidden',
  },
  map: {
    position: 'absolute',
    top: -screenWidth / 3,
    left: 0,
    width: screenWidth,
    height: screenWidth * 1.5,
  },
  titleRow: { flexDirection: 'row', gap: CustomSpacing(8) },
  title: { fontSize: FONT_SIZE.huge, color: Colors.FLAMINGO_700 },
  tagline: { marginTop: CustomSpacing(8), fontSize: FONT_SIZE.medium },
  prompt: { marginTop: CustomSpacing(40), marginBottom: CustomSpacing(12) },
});
