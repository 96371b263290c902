import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { envConfig } from '@/config/envConfig';
import { t } from '@/i18n';
import { Colors } from '@/theme';
import { isVietnam } from '@/utils/session';
import { MenuSection } from './MenuSection';

const POLICIES = [
  { label: 'About Tavrine - Privacy Policy', title: 'privacypolicy' },
  { label: 'About Tavrine - Terms of Service', title: 'termsandconditions' },
  { label: 'About Tavrine - Shipping - refund policy', title: 'deliverypolicy' },
  { label: 'About Tavrine - Policy Payment', title: 'paymentpolicy' },
  { label: 'About Tavrine - General Trading Policy', title: 'transactionpolicy' },
] as const;

const { TAVRINE_WEB_URL: SHOP, KIVO_WEB_URL: COMMUNITY } = envConfig;

const WEB_PAGES = [
  { label: 'About us', url: `${SHOP}/content/4-about-us`, title: 'About Us' },
  { label: 'Contact us', url: `${SHOP}/contact-us`, title: 'Contact Us' },
  { label: 'Career', url: `${SHOP}/careers`, title: 'Career' },
  { label: 'Privacy policy', url: `${COMMUNITY}/page/privacypolicy`, title: 'Privacy Policy' },
  { label: 'Terms & conditions', url: `${COMMUNITY}/page/termsandconditions`, title: 'Terms & Conditions' },
  { label: 'Bussiness partner', url: `${SHOP}/affiliate`, title: 'Bussiness Partner' },
  { label: 'How to pay', url: `${SHOP}/how-to-pay`, title: 'How to Pay' },
];

export const AboutTavrineScreen = observer(() => {
  const navigation = useNavigation();

  return (
    <ScrollView bounces={false} style={styles.page}>
      {isVietnam()
        ? POLICIES.map(({ label, title }) => (
            <MenuSection
              key={title}
              label={t(label)}
              onPress={() => navigation.navigate('AboutTavrineDetailScreen', { title })}
            />
          ))
        : WEB_PAGES.map(({ label, ...page }) => (
            <MenuSection
              key={label}
              label={label}
              onPress={() => navigation.navigate('WebViewScreen', page)}
            />
          ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({ page: { backgroundColor: Colors.WHITE } });
