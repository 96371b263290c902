import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, Icon, Text } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { ScreenProps } from '@/types/navigation';

export function NotFound404Screen({ navigation }: ScreenProps<'NotFound404Screen'>) {
  const { campaign, product } = useStores().shopStore;

  function goBack() {
    // A campaign that is still on show under this page stays as it is.
    if (campaign.getCampaignError) campaign.resetCampaignData();
    product.resetErrorPdp();
    navigation.goBack();
  }

  return (
    <View style={styles.page}>
      <Icon xml={svgIcons.WHOOPS_BG} width={260} height={200} />
      <Text style={styles.text}>
        {t(
          'Ooops! Halaman yang Kamu cari tidak ditemukan.Namun, kami bisa membantumu menemukan warna lipstik yang tepat hingga skin care yang cocok untuk kebutuhan Kamu.',
        )}
      </Text>
      <GlobalButton size="xlarge" label={t('Back')} buttonStyle={styles.button} onPress={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    ...Layout.flexCenterMid,
    flex: 1,
    gap: CustomSpacing(24),
    padding: CustomSpacing(32),
    backgroundColor: Colors.WHITE,
  },
  text: { textAlign: 'center', lineHeight: CustomSpacing(22) },
  button: { minWidth: CustomSpacing(160) },
});
