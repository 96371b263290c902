import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, Icon, Text } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { t } from '@/i18n';
import { Colors, CustomSpacing, phoneType } from '@/theme';

/** The logo and, on Android, the way in through Facebook. */
export const Masthead = ({ onFacebook }: { onFacebook: () => void }) => (
  <>
    <View style={styles.logo}>
      <Icon xml={svgIcons.LOGO_KIVO} width={119} height={26} />
    </View>
    {phoneType() === 'android' && (
      <>
        <GlobalButton
          size="xlarge"
          label={t('CONTINUE_FB')}
          accessibilityLabel={t('CONTINUE_FB')}
          isCapitalize={false}
          icon={svgIcons.FB_ICON}
          iconWidth={25}
          iconHeight={25}
          buttonStyle={styles.facebook}
          onPress={onFacebook}
        />
        <View style={styles.separator}>
          <View style={styles.line} />
          <Text style={formStyles.muted}>Or</Text>
          <View style={styles.line} />
        </View>
      </>
    )}
  </>
);

const styles = StyleSheet.create({
  logo: { alignItems: 'center', paddingVertical: CustomSpacing(8) },
  facebook: { paddingVertical: 0, backgroundColor: Colors.BLUE_FACEBOOK },
  separator: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(12) },
  line: { flex: 1, height: 1, backgroundColor: Colors.NEUTRAL_300 },
});
