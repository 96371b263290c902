import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, Icon, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';

export const PlaceholderCameraPermission = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.panel}>
    <Icon xml={svgIcons.ICON_CAMERA} width={72} height={72} fill={Colors.WHITE} />
    <Text style={styles.description}>{t('ALLOW_CAMERA_DESCRIPTION')}</Text>
    <GlobalButton
      size="xlarge"
      isCapitalize={false}
      label={t('ALLOW_CAMERA').toUpperCase()}
      buttonStyle={styles.button}
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: CustomSpacing(24),
    padding: CustomSpacing(40),
    backgroundColor: Colors.BLACK_THIN,
  },
  description: { textAlign: 'center', lineHeight: CustomSpacing(22), color: Colors.WHITE },
  button: { paddingHorizontal: CustomSpacing(24) },
});
