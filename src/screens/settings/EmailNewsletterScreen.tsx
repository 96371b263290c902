import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import {
  CheckBox,
  FooterBar,
  GlobalButton,
  Icon,
  LoadFailure,
  LoadingOverlay,
  Page,
  Text,
} from '@/components';
import { useReads } from '@/hooks/useReads';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors, CustomSpacing } from '@/theme';
import { toggled } from '@/utils/lists';
import { showToast } from '@/utils/toast';

const PLATFORMS = [
  { key: 'tavrine', label: 'Tavrine' },
  { key: 'kivo', label: 'KIVO' },
  { key: 'wrenna', label: 'Wrenna' },
  { key: 'dw', label: 'Dewlane' },
];
const ALL = PLATFORMS.map(({ key }) => key);

export const EmailNewsletterScreen = observer(() => {
  const { settings } = useStores().profileStore;
  // None until the saved choice is known: a save without it would end the member's subscriptions.
  const [ticked, setTicked] = useState<string[]>();
  const subscribings = ALL.filter((key) => ticked?.includes(key));

  async function load() {
    const outcome = await settings.getEmailNewsLetterData();
    if (outcome.status === 'fulfilled')
      setTicked(outcome.data?.is_subscribings_set ? (outcome.data.subscribings ?? []) : ALL);
    return outcome;
  }
  const { hasFailed, read } = useReads(() => [load()]);

  async function save() {
    const { status } = await settings.updateEmailNewsLetterData({ subscribings, is_subscribings_set: true });
    if (status !== 'fulfilled') return;
    showToast({ text1: 'Email newsletter berhasil disimpan!' });
    await load();
  }

  const renderColumn = (platforms: typeof PLATFORMS, chosen: string[]) => (
    <View style={styles.column}>
      {platforms.map(({ key, label }) => (
        <CheckBox
          key={key}
          checked={chosen.includes(key)}
          size={16}
          spacerSize={8}
          onChange={() => setTicked(toggled(chosen, key))}
        >
          <Text>{label}</Text>
        </CheckBox>
      ))}
    </View>
  );

  return (
    <Page>
      <View style={styles.band} />
      <View style={styles.content}>
        <Icon xml={svgIcons.EMAIL_NEWSLETTER} width={90} height={90} />
        <Text role="heading" type="baseMediumBold">
          {t('Pretty News for Your Inbox')}
        </Text>
        <Text style={styles.text}>{t('Pilih platform yang kamu minati untuk mendapatkan updatenya!')}</Text>
        {ticked ? (
          <View style={styles.columns}>
            {renderColumn(PLATFORMS.slice(0, 2), ticked)}
            {renderColumn(PLATFORMS.slice(2), ticked)}
          </View>
        ) : (
          hasFailed && <LoadFailure onRetry={read} />
        )}
      </View>
      <FooterBar>
        <GlobalButton size="xlarge" label={t('Save')} disabled={subscribings.length === 0} onPress={save} />
      </FooterBar>
      <LoadingOverlay
        full
        show={settings.getEmailNewsLetterLoading || settings.updateEmailNewsLetterLoading}
      />
    </Page>
  );
});

const styles = StyleSheet.create({
  band: { height: CustomSpacing(96), backgroundColor: Colors.FLAMINGO_200 },
  content: {
    flex: 1,
    alignItems: 'center',
    gap: CustomSpacing(12),
    marginTop: CustomSpacing(-45),
    paddingHorizontal: CustomSpacing(32),
  },
  text: { lineHeight: CustomSpacing(20), textAlign: 'center' },
  columns: { flexDirection: 'row', gap: CustomSpacing(64), marginTop: CustomSpacing(16) },
  column: { gap: CustomSpacing(28) },
});
