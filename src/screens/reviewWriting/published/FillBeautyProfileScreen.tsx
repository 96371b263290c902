import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, Icon, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { PublishedHeading } from './PublishedHeading';

const REWARD_POINTS = 150;

export function FillBeautyProfileScreen({ navigation, route }: ScreenProps<'FillBeautyProfileScreen'>) {
  const { id, name, source } = route.params;

  function completeLater() {
    if (source === 'DetailProductReviewScreen')
      navigation.navigate(source, { id, title: name }, { pop: true });
    else navigation.reset({ index: 0, routes: [{ name: 'Review', params: { screen: 'ReviewScreen' } }] });
  }

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <PublishedHeading />
      <View style={styles.offer}>
        <Text type="textBaseBold">{t('Lengkapi Beauty Profile dan dapatkan')}</Text>
        <Text type="textBaseBold" style={styles.points}>
          {REWARD_POINTS}
        </Text>
        <Icon xml={svgIcons.TAVRINE_POINT_ICON} width={16} height={16} />
      </View>
      <Text style={styles.explanation}>
        {t(
          'Dengan melengkapi beauty profile, kamu akan mendapatkan rekomendasi produk dan konten yang sesuai dengan beauty profile kamu.',
        )}
      </Text>
      <GlobalButton
        size="xlarge"
        label={t('COMPLETE NOW!')}
        onPress={() => navigation.navigate('ProfileEditScreen', { tab: 'Beauty Profile' })}
      />
      <Pressable role="link" hitSlop={12} style={styles.later} onPress={completeLater}>
        <Text style={styles.underlined}>{t('Complete Later')}</Text>
      </Pressable>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.WHITE },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: CustomSpacing(20),
    padding: CustomSpacing(24),
    paddingBottom: CustomSpacing(120),
  },
  offer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: CustomSpacing(4),
    paddingTop: CustomSpacing(24),
    borderTopWidth: 1,
    borderColor: Colors.NEUTRAL_200,
  },
  points: { color: Colors.BUTTON_RED },
  explanation: { textAlign: 'center', lineHeight: CustomSpacing(22) },
  later: { alignSelf: 'center' },
  underlined: { textDecorationLine: 'underline' },
});
