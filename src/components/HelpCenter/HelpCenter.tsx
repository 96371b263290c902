import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, FONT_SIZE } from '@/theme';
import { IconButton } from '../icons/IconButton';
import { Text } from '../Text/Text';

export function HelpCenter() {
  const navigation = useNavigation();
  return (
    <IconButton
      iconSource={svgIcons.SUPPORT_MENU_PROFILE}
      onPress={() => navigation.navigate('HelpCenterScreen')}
    >
      <Text type="textBaseBold" style={styles.label}>
        {t('HELP_CENTER_MY_ORDER')}
      </Text>
    </IconButton>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: FONT_SIZE.small, color: Colors.FLAMINGO_600 },
});
