import { Image } from 'expo-image';
import { observer } from 'mobx-react-lite';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { envConfig } from '@/config/envConfig';
import { t } from '@/i18n';
import { links } from '@/platform/links';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { GlobalButton } from '../GlobalButton/GlobalButton';
import { HtmlText } from '../HtmlText/HtmlText';
import { Overlay } from '../Overlay/Overlay';
import { Text } from '../Text/Text';
import { useDueUpdate } from './useDueUpdate';

const CARD_WIDTH = CustomSpacing(300);
const MESSAGE_STYLE = { textAlign: 'center' } as const;

async function openStorePage() {
  const address = Platform.OS === 'ios' ? envConfig.APP_STORE_URL : envConfig.PLAY_STORE_URL;
  if (await links.canOpen(address)) await links.open(address).catch(() => undefined);
}

/** Covers the whole app, with no way out, while the back end wants this version replaced. */
export const ForceUpdate = observer(() => {
  const update = useDueUpdate();
  if (!update) return null;

  return (
    <Overlay isUrgent>
      <View style={[styles.card, Boolean(update.image) && styles.pictured]}>
        {update.image ? (
          <Image accessibilityLabel="" source={{ uri: update.image }} style={StyleSheet.absoluteFill} />
        ) : null}
        <Text role="heading" type="textBaseBold" style={styles.title}>
          {update.title ? update.title.replace(/, */, ',\n') : t('NEW VERSION, MORE FUN!')}
        </Text>
        <ScrollView style={styles.message}>
          {update.message ? (
            <HtmlText html={update.message} contentWidth={CARD_WIDTH} baseStyle={MESSAGE_STYLE} />
          ) : (
            <Text style={MESSAGE_STYLE}>
              {t("There's something new with the features and appearance of the KIVO App, Vessa!")}
            </Text>
          )}
        </ScrollView>
        <GlobalButton
          size="xlarge"
          isCapitalize={false}
          label={update.button_text || t('UPDATE NOW')}
          onPress={openStorePage}
        />
      </View>
    </Overlay>
  );
});

const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    gap: CustomSpacing(12),
    padding: CustomSpacing(10),
    paddingTop: CustomSpacing(24),
    overflow: 'hidden',
    borderRadius: CustomSpacing(8),
    // Keeps the texts readable when the picture is missing.
    backgroundColor: Colors.WHITE,
  },
  pictured: { minHeight: CustomSpacing(382), paddingTop: CustomSpacing(192) },
  title: { fontSize: FONT_SIZE.medium, textAlign: 'center', textTransform: 'uppercase' },
  message: { flexGrow: 0, height: CustomSpacing(64) },
});
