import { StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { Icon } from '../icons/Icon';
import { HStack, VStack } from '../Stack/Stack';
import { Text } from '../Text/Text';

/** The strip at the foot of a shared picture that invites the viewer to install the app. */
export const ShareBottom = () => (
  <HStack alignItems="center" gap={CustomSpacing(20)} style={styles.strip}>
    <Icon xml={svgIcons.KIVO_BEAUTY_RADIV_LOGO} width={119} height={62} />
    <VStack flex={1} gap={CustomSpacing(8)}>
      <Text adjustsFontSizeToFit numberOfLines={4} style={styles.invitation}>
        {t('Saatnya checkout produk favoritmu dengan promo cantik setiap hari!')}
      </Text>
      <HStack alignItems="center" gap={CustomSpacing(14)}>
        <Icon xml={svgIcons.KIVO_S_LOGO} width={29} height={29} />
        <Icon xml={svgIcons.INSTALL_SHOP_NOW} width={108} height={30} />
      </HStack>
    </VStack>
  </HStack>
);

const styles = StyleSheet.create({
  strip: {
    alignSelf: 'stretch',
    paddingTop: CustomSpacing(12),
    paddingBottom: CustomSpacing(24),
    paddingHorizontal: CustomSpacing(15),
    borderTopLeftRadius: CustomSpacing(13.33),
    borderTopRightRadius: CustomSpacing(13.33),
    backgroundColor: Colors.LAVENDER_BLUSH_16,
  },
  invitation: { maxWidth: CustomSpacing(200), fontSize: FONT_SIZE.fontSize11 },
});
