import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, Icon, Page, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, Layout } from '@/theme';

export function ProfileCompleteScreen() {
  const navigation = useNavigation();
  const goHome = () =>
    navigation.reset({
      index: 1,
      routes: [{ name: 'Profile' }, { name: 'Shop', params: { screen: 'ShopScreen' } }],
    });

  return (
    <Page>
      <ScrollView contentContainerStyle={styles.content}>
        <Text
          role="heading"
          type="textBaseBold"
          style={styles.thanks}
        >{`${t('THANKS_TEXT1')}\n${t('THANKS_TEXT2')}`}</Text>
        <Text>{t('COMPLETE_PROFILE_TEXT1')}</Text>
        <View style={styles.reward}>
          <Text type="textBaseBold" style={styles.points}>
            +150
          </Text>
          <Icon xml={svgIcons.BEAUTYPROFILE_KP_IMAGE} width={32} height={32} />
        </View>
        <Text
          type="textBaseBold"
          style={styles.closing}
        >{`${t('COMPLETE_PROFILE_TEXT2')} \n ${t('COMPLETE_PROFILE_TEXT3')}\n ${t('COMPLETE_PROFILE_TEXT4')}`}</Text>
        <GlobalButton
          size="xlarge"
          isCapitalize={false}
          label={t('GOTO_HOME_PAGE')}
          buttonStyle={Layout.widthFull}
          onPress={goHome}
        />
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: CustomSpacing(24),
    padding: CustomSpacing(16),
    paddingTop: CustomSpacing(100),
  },
  thanks: { fontSize: FONT_SIZE.xlarge, textAlign: 'center' },
  reward: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(8),
    paddingVertical: CustomSpacing(12),
    paddingHorizontal: CustomSpacing(32),
    borderWidth: CustomSpacing(4),
    borderRadius: 999,
    borderColor: Colors.FLAMINGO_200,
  },
  points: { color: Colors.FLAMINGO_700, fontSize: FONT_SIZE.huge },
  closing: { lineHeight: CustomSpacing(22), textAlign: 'center' },
});
