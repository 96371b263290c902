import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { t } from '@/i18n';
import { Colors } from '@/theme';
import { Text } from '../Text/Text';

export function UpdateBeautyProfileNotice() {
  const navigation = useNavigation();

  return (
    <Text type="timeLabel">
      {t('EXISTING_USER_HAS_BP_1')}
      <Text
        role="link"
        type="textBaseSmallBold"
        style={styles.link}
        onPress={() => navigation.navigate('ProfileEditScreen', { tab: 'Beauty Profile' })}
      >
        {t('EXISTING_USER_HAS_BP_2')}
      </Text>
      {t('EXISTING_USER_HAS_BP_3')}
    </Text>
  );
}

const styles = StyleSheet.create({ link: { color: Colors.BUTTON_RED } });
