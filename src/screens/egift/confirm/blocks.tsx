import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { HtmlText, Icon, IconButton, Text } from '@/components';
import { useAppLifecycle } from '@/hooks/useAppLifecycle';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { EGiftDelivery } from '@/types/routes/egift';
import { CARD } from '../common/CardFace';
import { deliveryDayText, notPast } from '../common/deliveryDay';

export const DeliveryNote = () => (
  <View style={[styles.box, styles.note]}>
    <Icon xml={svgIcons.INFO_ICON} fill={Colors.FLAMINGO} />
    <Text type="textBaseSmall" style={styles.noteText}>
      {t('E-Gift Card akan dikirimkan email/nomor handphone atau keduanya sesuai dengan data yang kamu isi.')}
    </Text>
  </View>
);

export const RecipientBlock = ({ nameReceiver, emailReceiver, phoneReceiver, message }: EGiftDelivery) => (
  <View style={styles.block}>
    <Text role="heading" type="ratingLabel">
      {t('Penerima')}
    </Text>
    <Text type="textBaseBold">{nameReceiver}</Text>
    <Text>{emailReceiver}</Text>
    {phoneReceiver ? <Text>{`0${phoneReceiver}`}</Text> : null}
    <View style={[styles.box, styles.quote]}>
      <Text style={styles.message}>{message}</Text>
      <Icon xml={svgIcons.QUOTATION_MARK} width={24} height={24} style={styles.quotationMark} />
    </View>
  </View>
);

export function SenderBlock({ senderName, selectedDate }: EGiftDelivery) {
  // Draws it again on a return to the app, by when the chosen day may have gone by.
  useAppLifecycle();

  return (
    <View style={styles.block}>
      <Text role="heading" type="ratingLabel">
        {t('Pengirim')}
      </Text>
      <Text type="textBaseBold">{senderName}</Text>
      <Text>
        {t('e-Gift Card akan dikirim pada')}{' '}
        <Text type="textBaseBold">{deliveryDayText(notPast(selectedDate))}</Text>
      </Text>
    </View>
  );
}

const TERMS_TAGS = {
  ul: { marginVertical: 0, paddingLeft: CustomSpacing(12), lineHeight: CustomSpacing(20) },
  li: { paddingLeft: CustomSpacing(8), marginBottom: CustomSpacing(4) },
};

export function Terms({ html, onOpened }: { html?: string; onOpened: () => void }) {
  const [isOpen, setOpen] = useState(false);

  return (
    <View style={styles.block}>
      <IconButton
        reverse
        aria-expanded={isOpen}
        iconSource={isOpen ? svgIcons.CHEVRON_UP_ICON : svgIcons.CHEVRON_DOWN_ICON}
        width={12}
        height={12}
        spacerSize={0}
        onPress={() => setOpen(!isOpen)}
      >
        <Text type="textBaseBold">{t('Baca syarat dan ketentuan E-Gift Card')}</Text>
      </IconButton>
      {isOpen && (
        <View onLayout={onOpened}>
          <HtmlText html={html} contentWidth={CARD.width} tagsStyles={TERMS_TAGS} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: CustomSpacing(6) },
  box: { padding: CustomSpacing(12), borderRadius: CustomSpacing(8) },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(8),
    backgroundColor: Colors.PINK_LAVENDER_BLUSH,
  },
  noteText: { flex: 1, lineHeight: CustomSpacing(18) },
  quote: { marginTop: CustomSpacing(10), backgroundColor: Colors.NEUTRAL_100 },
  message: { lineHeight: CustomSpacing(20) },
  quotationMark: { position: 'absolute', top: -CustomSpacing(12), right: CustomSpacing(12) },
});
