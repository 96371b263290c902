import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { images, svgIcons } from '@/assets';
import { BaseModal, Icon, Image, type Sheet, Text } from '@/components';
import { CustomSpacing } from '@/theme';
import { chatOnLine, chatOnWhatsApp } from './messengers';

const PICTURE = 68;

export function ModalChatPopUp({ sheet }: { sheet: Sheet }) {
  const navigation = useNavigation();

  function openLiveChat() {
    sheet.close();
    navigation.navigate('ChatWithUsScreen');
  }

  return (
    <BaseModal
      innerRef={sheet.ref}
      enableDynamicSizing
      bottomSafeAreaHeight
      headerParams={{ title: 'CHAT WITH US' }}
      onClose={sheet.close}
    >
      <View style={styles.body}>
        <Text>
          Butuh bantuan mengenai produk ini? Yuk konsultasi melalui chat dengan Beauty Assistant kami.
        </Text>
        <Text type="textBaseBold">Konsultasi via:</Text>
        <View style={styles.channels}>
          <Channel label="Live Chat" onPress={openLiveChat}>
            <Image source={images.CS_CHAT} useLoader={false} style={styles.picture} />
          </Channel>
          <Channel label="WhatsApp" onPress={chatOnWhatsApp}>
            <Icon xml={svgIcons.WA_CHAT} width={PICTURE} height={PICTURE} />
          </Channel>
          <Channel label="Line" onPress={chatOnLine}>
            <Icon xml={svgIcons.LINE_CHAT} width={PICTURE} height={PICTURE} />
          </Channel>
        </View>
      </View>
    </BaseModal>
  );
}

const Channel = ({ label, onPress, children }: PropsWithChildren<{ label: string; onPress: () => void }>) => (
  <Pressable role="button" style={styles.channel} onPress={onPress}>
    {children}
    <Text>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  body: { gap: CustomSpacing(16), padding: CustomSpacing(16) },
  channels: { flexDirection: 'row' },
  channel: { flex: 1, alignItems: 'center', gap: CustomSpacing(8) },
  picture: { width: CustomSpacing(PICTURE), height: CustomSpacing(PICTURE) },
});
