import { ScrollView, StyleSheet, View } from 'react-native';
import { images, svgIcons } from '@/assets';
import { Bold, HostedImage, HStack, Icon, Spacer, Text, VStack } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { isVietnam } from '@/utils/session';
import { Backdrop } from '../Backdrop';
import { TitlePicture } from '../TitlePicture';
import { GetAllRewards } from './GetAllRewards';
import { HowToEarnPoints } from './HowToEarnPoints';

export const AboutKivoBeauty = () => (
  <ScrollView showsVerticalScrollIndicator={false}>
    <Introduction />
    <GetAllRewards />
    <AboutPoints />
    <Redemption />
    <HowToEarnPoints />
    <Spacer bottomSafeAreaHeight />
  </ScrollView>
);

const Introduction = () => (
  <View style={[styles.block, styles.introduction]}>
    <Backdrop drawing={svgIcons.BG} height={250} />
    <VStack alignItems="center" gap={CustomSpacing(10)}>
      <Icon xml={svgIcons.LOGO_KIVO} width={86} height={18} />
      <HostedImage
        picture={images.KIVO_LUSTREL_SHADOW_TEXT}
        resizeMode="contain"
        accessibilityLabel="KIVO Lustrel"
        style={styles.name}
      />
    </VStack>
    {isVietnam() ? (
      <Text style={styles.paragraph}>{t('KIVO_LUSTREL_SHADOW_TEXT')}</Text>
    ) : (
      <Text style={styles.paragraph}>
        <Bold>KIVO Lustrel</Bold> adalah poin yang bisa kamu dapatkan dari melakukan beragam aktivitas di{' '}
        <Bold>KIVO.</Bold>
      </Text>
    )}
  </View>
);

const AboutPoints = () => (
  <View style={[styles.block, styles.points]}>
    <Backdrop drawing={svgIcons.BG_1} height={176} />
    <View style={styles.raisedTitle}>
      <TitlePicture name="ABOUT_KIVO_POINTS_TEXT" />
    </View>
    {isVietnam() ? (
      <Text style={styles.paragraph}>{t('kivo_point_redemption_vn')}</Text>
    ) : (
      <Text style={styles.paragraph}>
        <Bold>KIVO Points</Bold> bisa kamu dapatkan dengan melakukan beragam aktivitas di KIVO. Kumpulkan
        sebanyak-banyaknya dan tukarkan dengan voucher belanja spesial.
      </Text>
    )}
  </View>
);

const Redemption = () => (
  <View style={[styles.block, styles.redemption]}>
    <TitlePicture name="KIVO_POINT_REDEMPTION_TEXT" />
    <Text type="textBaseBold" style={styles.paragraph}>
      {t('Cara menukar KIVO Points saat belanja di Tavrine:')}
    </Text>
    {isVietnam() ? (
      <View style={Layout.widthFull}>
        {[t('redemptionText1'), t('redemptionText2')].map((step) => (
          <HStack key={step} gap={CustomSpacing(8)}>
            <Text style={styles.paragraph}>•</Text>
            <Text style={[styles.paragraph, styles.step]}>{step}</Text>
          </HStack>
        ))}
      </View>
    ) : (
      <Text style={styles.paragraph}>
        • Cari menu <Bold>‘Redeem KIVO Points’</Bold> di halaman shopping bag.{'\n'}• Pilih nominal KIVO
        Points yang ingin ditukarkan untuk belanjaan kamu.
      </Text>
    )}
    <HostedImage
      picture={images.KIVO_POINT_REDEMPTION_IMAGE[isVietnam() ? 'VN' : 'ID']}
      resizeMode="contain"
      style={styles.example}
    />
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: CustomSpacing(22), paddingHorizontal: CustomSpacing(24) },
  introduction: { minHeight: CustomSpacing(250), justifyContent: 'center' },
  name: { width: CustomSpacing(280), height: CustomSpacing(29) },
  paragraph: {
    color: Colors.BLACK_OLIVE_1,
    lineHeight: CustomSpacing(23),
    letterSpacing: 0.16,
    textAlign: 'center',
  },
  points: { minHeight: CustomSpacing(176), marginTop: CustomSpacing(80) },
  raisedTitle: { marginTop: CustomSpacing(-20) },
  redemption: { paddingTop: CustomSpacing(40), paddingBottom: CustomSpacing(36) },
  step: { flex: 1, textAlign: 'left' },
  example: { width: CustomSpacing(320), height: CustomSpacing(125) },
});
