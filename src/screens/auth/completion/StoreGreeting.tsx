import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { t } from '@/i18n';
import { CustomSpacing } from '@/theme';
import type { AuthUser } from '@/types/session';

export const StoreGreeting = ({ user: { first_name = '', points } }: { user: AuthUser }) => (
  <View style={styles.greeting}>
    <Text role="heading" type="baseBold16Label" style={formStyles.centred}>
      {t("Hi %s You're Almost There!").replace('%s', () => first_name)}
    </Text>
    <View style={styles.points}>
      <Text>
        {t('TOTAL_KIVO_POINT')}{' '}
        <Text type="textBaseBold" style={formStyles.red}>
          {points?.count ?? 0}
        </Text>
      </Text>
      <Icon xml={svgIcons.TAVRINE_POINT_ICON} width={16} height={16} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  greeting: { alignItems: 'center', gap: CustomSpacing(4) },
  points: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(4) },
});
