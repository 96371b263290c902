import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AlertModal, GlobalButton, LoadingOverlay, Text } from '@/components';
import { t } from '@/i18n';
import { ConcealableView } from '@/platform/ConcealableView';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { formatPriceCurrency } from '@/utils/price';
import { CARD, CardFace } from '../common/CardFace';
import { SectionBreak, StepBar, StepFooter } from '../common/frame';
import { DeliveryNote, RecipientBlock, SenderBlock, Terms } from './blocks';
import { useEGiftOrder } from './useEGiftOrder';

// The proportions of a link preview in messaging apps.
const MESSAGE_CARD_HEIGHT = (CARD.width * 12) / 22.5;

export function EGiftConfirmScreen({ navigation, route: { params } }: ScreenProps<'EGiftConfirmScreen'>) {
  const messageCard = useRef<View>(null);
  const page = useRef<ScrollView>(null);
  const termsTop = useRef(0);
  const { stage, confirmOnpress, closeDialog } = useEGiftOrder(params, messageCard);
  // They open below the fold.
  const revealTerms = () => page.current?.scrollTo({ y: termsTop.current - CustomSpacing(16) });

  return (
    <View style={styles.screen}>
      {stage === 'working' || stage === 'added' ? (
        <LoadingOverlay show full />
      ) : (
        <>
          <StepBar step={2} />
          <ScrollView ref={page} contentContainerStyle={styles.content}>
            <CardFace picture={params.image} message={params.message} />
            <View style={Layout.flexRowBetween}>
              <Text type="baseMediumBold">{formatPriceCurrency(params.nominal)}</Text>
              <Text type="timeLabel">{t('Masa berlaku 1 tahun')}</Text>
            </View>
            <DeliveryNote />
            <RecipientBlock {...params} />
            <SectionBreak />
            <SenderBlock {...params} />
            <SectionBreak />
            <View
              onLayout={({ nativeEvent }) => {
                termsTop.current = nativeEvent.layout.y;
              }}
            >
              <Terms html={params.tnc} onOpened={revealTerms} />
            </View>
          </ScrollView>
          <StepFooter>
            <GlobalButton
              flex
              size="xlarge"
              type="outline"
              label={t('Edit')}
              onPress={() => navigation.goBack()}
            />
            <GlobalButton flex size="xlarge" label={t('CONFIRM')} onPress={() => confirmOnpress(false)} />
          </StepFooter>
        </>
      )}
      <ConcealableView style={styles.offScreen}>
        <CardFace
          ref={messageCard}
          picture={params.image}
          message={params.message}
          height={MESSAGE_CARD_HEIGHT}
        />
      </ConcealableView>
      <AlertModal
        showCrossIcon
        hideCancel
        isVisible={stage === 'asking'}
        title={t('Attention')}
        message={t('ALERT_CONFIRM_EGIFT')}
        buttonOrientation="column"
        confirmButtonType="primary"
        primaryLabel="OK"
        container={styles.dialog}
        containerStyle={styles.backdrop}
        messageStyle={styles.warning}
        onConfirm={() => confirmOnpress(true)}
        onRequestClose={closeDialog}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: Colors.WHITE },
  content: { gap: CustomSpacing(16), padding: CustomSpacing(16) },
  offScreen: { position: 'absolute', top: 0, left: '100%' },
  backdrop: { backgroundColor: Colors.BLACK_70 },
  dialog: { width: CustomSpacing(300) },
  warning: { lineHeight: CustomSpacing(22) },
});
