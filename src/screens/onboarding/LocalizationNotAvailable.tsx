import { StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { Image, Text } from '@/components';
import { Colors, CustomSpacing, dimensions, FONT_SIZE } from '@/theme';
import type { CountryCode } from '@/types/session';
import { RegionButtons } from './RegionButtons';
import { useMarketChoice } from './useMarketChoice';

export function LocalizationNotAvailable() {
  const { setMarket, openWelcome } = useMarketChoice();

  async function choose(code: CountryCode) {
    if (await setMarket(code)) openWelcome();
  }

  return (
    <View style={styles.screen}>
      <Image source={images.BG_LOCATION_NOT_AVAILABLE} useLoader={false} style={styles.picture} />
      <Text role="heading" type="dmSherrifRegular" style={styles.title}>
        Oops, Sorry!
      </Text>
      <Text style={styles.message}>
        Kivo app is not yet available in your country. To personalize your experience, please choose from the
        countries below:
      </Text>
      <RegionButtons onChoose={choose} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: CustomSpacing(16),
    padding: CustomSpacing(24),
    backgroundColor: Colors.LAVENDER_BLUSH_16,
  },
  picture: { width: dimensions.screenWidth * 0.7, height: dimensions.screenHeight * 0.45 },
  title: { fontSize: FONT_SIZE.huge, color: Colors.FLAMINGO_700 },
  message: { textAlign: 'center', lineHeight: CustomSpacing(20) },
});
