import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { images, svgIcons } from '@/assets';
import { GlobalButton, HostedImage, Icon, Spacer, Text } from '@/components';
import { envConfig } from '@/config/envConfig';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { encodeComponent } from '@/utils/address';
import { AboutKivoTrovia, HowToList, TnC } from './about/aboutBlocks';
import { BEAUTY } from './common/categories';
import { KivoTroviaHeader } from './common/KivoTroviaHeader';

const TABS = ['HOW TO', 'FAQ'] as const;

function pointsHelpAddress() {
  const article = `${envConfig.KIVO_WEB_URL}/page/help/kivo/5fa3b831320f3788c385e9a8-apa-yang-dimaksud-dengan-kivo-points`;
  return `${article}?utm_source=AppDeeplink&utm_campaign=${encodeComponent(article)}&utm_medium=AppSharing`;
}

export function AboutKivoTroviaScreen({ navigation }: ScreenProps<'AboutKivoTroviaScreen'>) {
  const [tab, setTab] = useState<(typeof TABS)[number]>('HOW TO');

  return (
    <LinearGradient colors={[Colors.PALE_PINK_10, Colors.FLAMINGO_200]} style={Layout.flex}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <HostedImage picture={images.TROVIA_HEAD_BG_DEFAULT} style={styles.backdrop} />
        <KivoTroviaHeader title="About KIVO Trovia" />
        <View style={styles.content}>
          <View style={Layout.flexCenter}>
            <Icon xml={svgIcons.BEAUTY_TROVIA_ICON} width={197} height={120} />
          </View>
          <View style={styles.welcome}>
            <Text role="heading" type="textBaseBold" style={styles.greeting}>
              Selamat datang di KIVO Trovia!
            </Text>
            <Text style={styles.centred}>
              Sekarang kamu bisa menukarkan Kivo Points dengan berbagai voucher dan produk kecantikan pilihan.
              Yuk, coba sekarang!
            </Text>
          </View>
          <View role="tablist" style={styles.tabs}>
            {TABS.map((title) => (
              <Pressable
                key={title}
                role="tab"
                aria-selected={title === tab}
                style={[styles.tab, title === tab && styles.selected]}
                onPress={() => setTab(title)}
              >
                <Text
                  type="textBaseBold"
                  style={{ color: title === tab ? Colors.WHITE : Colors.AMARANTH_PURPLE_LIGHTER }}
                >
                  {title}
                </Text>
              </Pressable>
            ))}
          </View>
          {tab === 'HOW TO' ? <HowToList /> : <AboutKivoTrovia />}
          <TnC onPress={() => navigation.navigate('WebViewScreen', { url: pointsHelpAddress() })} />
        </View>
        <LinearGradient colors={[Colors.LAVENDER_BLUSH_8, Colors.FLAMINGO_100]} style={styles.content}>
          <View style={Layout.flexCenter}>
            <Icon xml={svgIcons.TROVIA_LABEL_SHOP_MORE} width={301} height={49} />
          </View>
          <Text style={styles.centred}>
            Terus belanja, tingkatkan level Lustrel-mu, dan kumpulkan lebih banyak Kivo Points untuk menikmati
            penawaran eksklusif.
          </Text>
          <GlobalButton
            size="xlarge"
            label="Shop Now"
            onPress={() => navigation.navigate('KivoTroviaScreen', { id: BEAUTY._id })}
          />
          <Spacer bottomSafeAreaHeight />
        </LinearGradient>
      </ScrollView>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', width: '100%', height: CustomSpacing(272) },
  content: { gap: CustomSpacing(12), padding: CustomSpacing(16) },
  welcome: {
    gap: CustomSpacing(8),
    marginTop: CustomSpacing(12),
    padding: CustomSpacing(16),
    borderRadius: 12,
    backgroundColor: Colors.WHITE,
    boxShadow: `0 2px 8px ${Colors.BLACK_20}`,
  },
  greeting: { fontSize: CustomSpacing(15), textAlign: 'center' },
  centred: { lineHeight: CustomSpacing(20), textAlign: 'center' },
  tabs: { flexDirection: 'row', gap: CustomSpacing(10), marginTop: CustomSpacing(8) },
  tab: {
    flex: 1,
    alignItems: 'center',
    padding: CustomSpacing(10),
    borderRadius: 8,
    backgroundColor: Colors.LAVENDER_BLUSH_8,
  },
  selected: { backgroundColor: Colors.BLACK_NEUTRAL_900 },
});
