import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  BeautyProfileProgressBar,
  ErrorPlaceholder,
  FooterBar,
  GlobalButton,
  LoadingOverlay,
  Page,
  Text,
} from '@/components';
import { useProfileReload } from '@/hooks/useProfileReload';
import { useReads } from '@/hooks/useReads';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { toggled } from '@/utils/lists';
import { showToast } from '@/utils/toast';
import { TagGrid } from './TagGrid';
import { useTagChoice } from './useTagChoice';

export const MyInterestScreen = observer(({ route: { params } }: ScreenProps<'MyInterestScreen'>) => {
  const navigation = useNavigation();
  const { authStore, profileStore } = useStores();
  const { tags, beauty } = profileStore;
  const reloadProfile = useProfileReload();
  const catalogue = tags.getListMyInterestProfileResponse;
  const saved = beauty.getMyInterestResponse;
  const { chosen, setChosen, groups, isComplete } = useTagChoice(catalogue, saved?.[0]?.interest);

  const { isReading, hasFailed, read } = useReads(() => [
    tags.getListMyInterestProfileData(),
    beauty.getMyInterestData({ _id: authStore.user?._id ?? '' }),
  ]);

  async function save() {
    const { status } = await beauty.postInterestProfileData({ interest: groups });
    if (status !== 'fulfilled') return;
    reloadProfile();
    if (!navigation.isFocused()) return;
    if (params?.flag === 'lustrel-journey')
      navigation.navigate('KivoLustrelScreen', { source: 'fill-beauty-profile' });
    else if (params?.source === 'CompleteProfile' || params?.flag === 'letsStart')
      navigation.navigate('ProfileCompleteScreen');
    else {
      showToast({ text1: 'COMPLETE_YOUR_PROFILE_SUCCESS', topOffset: CustomSpacing(50) });
      navigation.navigate('ProfileEditScreen', { tab: 'Beauty Profile' });
    }
  }

  return (
    <Page>
      {/* Without the saved choice, a save would replace it. */}
      {hasFailed && <ErrorPlaceholder onPressButton={read} />}
      {!hasFailed && catalogue && saved && (
        <>
          <BeautyProfileProgressBar totalStep={3} currentStep={3} />
          <ScrollView contentContainerStyle={styles.content}>
            {params && <Text style={styles.intro}>{`${t('MY_INTEREST')} \n ${t('MY_INTEREST2')}`}</Text>}
            {catalogue.map((group) => (
              <View key={group._id} role="group" aria-label={group.name} style={styles.group}>
                <Text role="heading" type="baseMediumBold">
                  {t('HEADING_TEXT1')}
                </Text>
                <Text type="timeLabel">{t('HEADING_TEXT2')}</Text>
                <TagGrid
                  tags={group.subtags}
                  chosen={chosen}
                  onPress={(id) => setChosen(toggled(chosen, id))}
                />
              </View>
            ))}
          </ScrollView>
          <FooterBar>
            <GlobalButton size="xlarge" label={t('SAVE_BUTTON')} disabled={!isComplete} onPress={save} />
          </FooterBar>
        </>
      )}
      <LoadingOverlay full show={isReading || beauty.postInterestProfileLoading} />
    </Page>
  );
});

const styles = StyleSheet.create({
  content: { gap: CustomSpacing(24), padding: CustomSpacing(16) },
  intro: { lineHeight: CustomSpacing(20), textAlign: 'center' },
  group: { gap: CustomSpacing(4) },
});
