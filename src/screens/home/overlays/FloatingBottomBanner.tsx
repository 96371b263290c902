import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { images, svgIcons } from '@/assets';
import { IconButton, Image, ModalVoucher, Text, useSheet } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, FONT_FAMILY, Layout, PAGE_MARGIN } from '@/theme';
import { useBottomBanner } from './useBottomBanner';

const Action = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Text role="link" type="textBaseSmallBold" style={styles.action} onPress={onPress}>
    {label}
  </Text>
);

export const FloatingBottomBanner = observer(() => {
  const navigation = useNavigation();
  const { profileStore, shopStore } = useStores();
  const sheet = useSheet();
  const { message, voucher } = useBottomBanner();
  if (!message) return null;

  function openProfile() {
    const isComplete = profileStore.own.getProfileResponse?.milestone?.includes('completed_profile');
    navigation.navigate(
      'ProfileEditScreen',
      isComplete ? { tab: 'Beauty Profile' } : { source: 'CompleteProfile' },
    );
  }

  return (
    <View style={styles.strip}>
      <Image
        source={images.BG_BOTTOM_BANNER}
        resizeMode="cover"
        useLoader={false}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View key={message} style={[Layout.flex, motion.fadeIn]}>
        {message === 'fillBp' ? (
          <Text type="textBaseSmall" style={styles.text}>
            {t('FILL_BP_BANNER_TEXT_1')}
            <Text type="textBaseSmall" style={[styles.text, styles.bold]}>
              {t('FILL_BP_BANNER_TEXT_2')}
            </Text>
            <Action label={t('FILL_BP_BANNER_TEXT_3')} onPress={openProfile} />
          </Text>
        ) : (
          <Text type="textBaseSmall" style={styles.text}>
            {t('FIRST_VOUCHER_TEXT_1')}
            <Action label={t('FIRST_VOUCHER_TEXT_2')} onPress={sheet.present} />
          </Text>
        )}
      </Animated.View>
      <IconButton
        accessibilityLabel={t('Close offer')}
        iconSource={svgIcons.CIRCLE_FILLED_CROSS_V2}
        width={16}
        height={16}
        onPress={shopStore.banners.closeFloatingBottomBanner}
      />
      {voucher && (
        <ModalVoucher
          sheet={sheet}
          action="Copy"
          title={t('FIRST PURCHASE VOUCHER')}
          description={voucher.voucher_info?.header}
          tnc={voucher.voucher_info?.tnc}
          voucherCode={voucher.code}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  strip: {
    ...Layout.flexRowCenter,
    position: 'absolute',
    left: PAGE_MARGIN,
    right: PAGE_MARGIN,
    bottom: CustomSpacing(100),
    height: CustomSpacing(40),
    paddingLeft: CustomSpacing(12),
    paddingRight: CustomSpacing(8),
    overflow: 'hidden',
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.BUTTON_RED,
  },
  text: { color: Colors.WHITE },
  bold: { fontFamily: FONT_FAMILY.LATO_BOLD },
  action: { color: Colors.WHITE, textDecorationLine: 'underline' },
});

const motion = css.create({
  fadeIn: { animationName: { from: { opacity: 0 }, to: { opacity: 1 } }, animationDuration: 500 },
});
