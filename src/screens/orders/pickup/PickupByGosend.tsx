import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Divider, FooterBar, GlobalButton, Icon, RichText, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import { customFormatDate } from '@/utils/dateUtils';
import { unlessDoubleTap } from '@/utils/doubleTap';
import { OrderGate } from '../parts/OrderGate';
import { useOrder } from '../useOrder';
import { downloadImage, openGoSendApp, saveCapture } from './courierPickup';
import { GosendGuide } from './GosendGuide';
import { PickupMessgeBackground, SelfPickupMessageBackground } from './messageBoxes';
import { DrawnCode, PicturedCode } from './pickupCodes';
import { GUIDE_TITLE, TERMS_ID, TERMS_TITLE } from './pickupTexts';

export const PickupByGosend = observer(({ route }: ScreenProps<'PickupByGosend'>) => {
  const load = useOrder(route.params.id, { pickup: true });

  return (
    <OrderGate load={load}>
      {({ shipping, user, reference_code }) => (
        <>
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={orderStyles.section}>
            <PickupMessgeBackground>
              <Text type="textBaseBold" style={orderStyles.centred}>
                {shipping?.pick_up_store?.name}
              </Text>
              <Divider size={1} color={Colors.COTTON_CANDY} />
              <View style={orderStyles.ends}>
                <Icon xml={svgIcons.GO_SEND_LOGO} width={40} height={32} />
                <RichText style={[orderStyles.paragraph, Layout.flex]}>
                  Pesananmu akan dipickup via **GoSend** oleh driver GoJek.
                </RichText>
              </View>
            </PickupMessgeBackground>
            <SavableCode picture={user?.guest_qr_code} code={reference_code} />
            {shipping?.pickup_date ? (
              <SelfPickupMessageBackground>{`Ambil pesanan sebelum ${customFormatDate(shipping.pickup_date, 'D MMMM YYYY', 'id')}`}</SelfPickupMessageBackground>
            ) : null}
            <Divider size={1} color={Colors.NEUTRAL_300} />
            <Text role="heading" type="textBaseBold">
              {GUIDE_TITLE} dengan GoSend oleh Driver Gojek
            </Text>
            <GosendGuide />
            <Divider size={1} color={Colors.NEUTRAL_300} />
            <Text role="heading" type="textBaseBold">
              {TERMS_TITLE}
            </Text>
            <Text style={orderStyles.paragraph}>{TERMS_ID.join('\n')}</Text>
          </ScrollView>
          <FooterBar>
            <View style={orderStyles.row}>
              <Icon xml={svgIcons.BULB_SIMPLE_ICON} width={15} height={16} />
              <Text style={[orderStyles.caption, orderStyles.shrink]}>
                Pastikan kamu telah membaca panduan pickup dengan GoSend
              </Text>
            </View>
            <GlobalButton
              size="xlarge"
              label="ORDER PICKUP VIA GOSEND"
              isCapitalize={false}
              labelStyle={orderStyles.note}
              onPress={openGoSendApp}
            />
          </FooterBar>
        </>
      )}
    </OrderGate>
  );
});

function SavableCode({ picture, code }: { picture?: string; code?: string }) {
  const area = useRef<View>(null);

  return (
    <View style={styles.block}>
      <View ref={area} collapsable={false} style={styles.area}>
        {picture ? <PicturedCode url={picture} /> : <DrawnCode code={code} />}
      </View>
      <GlobalButton
        size="xlarge"
        label="Download QR Image"
        isCapitalize={false}
        buttonStyle={orderStyles.wideButton}
        labelStyle={orderStyles.note}
        onPress={unlessDoubleTap(() => void (picture ? downloadImage(picture) : saveCapture(area)))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingBottom: CustomSpacing(16) },
  area: { padding: CustomSpacing(16), backgroundColor: Colors.WHITE },
});
