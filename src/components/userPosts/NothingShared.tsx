import { StyleSheet, View } from 'react-native';
import type { IconComponent } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';

export const NothingShared = ({ icon }: { icon: IconComponent }) => (
  <View style={styles.block}>
    <Icon xml={icon} width={96} height={96} />
    <Text style={styles.text}>{t('USER_PROFILE_FEED_EMPTY_STATE_TEXT')}</Text>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: CustomSpacing(16), padding: CustomSpacing(40) },
  text: { color: Colors.CHARCOAL_400, fontSize: FONT_SIZE.fontSize13, textAlign: 'center' },
});
