import { StackActions, useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type IconName, svgIcons } from '@/assets';
import { FooterBar, GlobalButton, Icon, TavrineMail, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { Colors } from '@/theme';
import { RefundDetails, type RefundDetailsProps } from './RefundDetails';
import { refundStyles } from './refundStyles';

function ResultPage({
  picture,
  title,
  action,
  onAction,
  children,
}: PropsWithChildren<{ picture: IconName; title: string; action: string; onAction: () => void }>) {
  const navigation = useNavigation();

  function goToHomeScreen() {
    // Once another tab is in front, only its key still names this stack.
    const stack = navigation.getState();
    navigation.navigate('ShopScreen');
    if (stack?.routes[0]?.name !== 'ShopScreen' && stack?.index)
      navigation.dispatch({ ...StackActions.popToTop(), target: stack.key });
  }

  return (
    <>
      <ScrollView contentContainerStyle={orderStyles.section}>
        <View style={refundStyles.head}>
          <Icon xml={svgIcons[picture]} width={70} height={70} />
          <Text role="heading" style={refundStyles.title}>
            {title}
          </Text>
        </View>
        {children}
      </ScrollView>
      <FooterBar>
        <GlobalButton size="large36" label={action} onPress={onAction} />
        <GlobalButton type="outline" size="large36" label="Back to home" onPress={goToHomeScreen} />
      </FooterBar>
    </>
  );
}

export function RefundSucceeded(details: RefundDetailsProps) {
  const navigation = useNavigation();

  return (
    <ResultPage
      picture="REFUND_SUCCESS"
      title="Refund Requested"
      action="Go to my orders"
      onAction={() => navigation.navigate('MyOrderScreen', { orderTab: 'ALL' })}
    >
      <Text style={styles.text}>Proses pengembalian dana kamu sedang diproses.</Text>
      <RefundDetails {...details} style={styles.details} />
      <Text style={styles.text}>
        Jika ada kendala apapun dalam proses Refund ini, silakan hubungi customer service kami melalui email
        di <TavrineMail style={orderStyles.bold} />
      </Text>
    </ResultPage>
  );
}

export const RefundFailed = ({ tryAgain }: { tryAgain: () => void }) => (
  <ResultPage
    picture="REQUEST_FAILED_ICON"
    title="Issue on Refund Process"
    action="Try again"
    onAction={tryAgain}
  >
    <Text style={styles.text}>
      Mohon maaf atas ketidaknyaman yang terjadi, proses Refund kamu mengalami kendala teknis.
    </Text>
    <Text style={styles.text}>
      Coba lagi 1x24 jam atau silakan hubungi tim Customer Service kami melalui email di{' '}
      <TavrineMail style={orderStyles.bold} /> untuk informasi lebih lanjut.
    </Text>
  </ResultPage>
);

const styles = StyleSheet.create({
  text: { ...orderStyles.paragraph, textAlign: 'center' },
  details: { backgroundColor: Colors.LAVENDER_BLUSH_100 },
});
