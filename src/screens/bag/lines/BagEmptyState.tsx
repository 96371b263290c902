import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, Icon, Text } from '@/components';
import { t } from '@/i18n';
import { CustomSpacing, FONT_SIZE } from '@/theme';

export const BagEmptyState = ({ navigateOnShop }: { navigateOnShop: () => void }) => (
  <View style={styles.empty}>
    <Text type="textBaseBold" style={styles.title}>
      {t('EMPTY_BAG_TTILE')}
    </Text>
    <Icon xml={svgIcons.EMPTY_BAG} width={140} height={94} />
    <Text style={styles.note}>{t('EMPTY_BAG_NOTE')}</Text>
    <GlobalButton size="xlarge" label={t('SHOP_NOW')} buttonStyle={styles.button} onPress={navigateOnShop} />
  </View>
);

const styles = StyleSheet.create({
  empty: { alignItems: 'center', padding: CustomSpacing(40) },
  title: {
    marginBottom: CustomSpacing(30),
    fontSize: FONT_SIZE.large,
    lineHeight: CustomSpacing(30),
    textAlign: 'center',
  },
  note: { marginTop: CustomSpacing(30), lineHeight: CustomSpacing(20), textAlign: 'center' },
  button: { width: CustomSpacing(192), marginTop: CustomSpacing(14) },
});
