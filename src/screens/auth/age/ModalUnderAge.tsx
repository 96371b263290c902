import { StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { GlobalButton, Image, Overlay, Text } from '@/components';
import { formStyles } from '@/components/account/formStyles';
import { Colors, CustomSpacing } from '@/theme';

interface ModalUnderAgeProps {
  modalVisible: boolean;
  /** The button, and the back key. */
  onPress: () => void;
}

export const ModalUnderAge = ({ modalVisible, onPress }: ModalUnderAgeProps) => (
  <Overlay isVisible={modalVisible} onRequestClose={onPress}>
    <View style={formStyles.card}>
      <Text role="heading" type="readmoreModal" style={formStyles.centred}>
        Batas Usia Minimal
      </Text>
      <Image source={images.DEFAULT_AVATAR} resizeMode="cover" style={styles.avatar} />
      <Text style={formStyles.centred}>Mohon maaf Kamu belum memenuhi syarat usia minimal pendaftaran</Text>
      <GlobalButton size="xlarge" label="OK, Mengerti" isCapitalize={false} onPress={onPress} />
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  avatar: {
    alignSelf: 'center',
    width: CustomSpacing(84),
    height: CustomSpacing(84),
    borderRadius: CustomSpacing(42),
    backgroundColor: Colors.NEUTRAL_200,
  },
});
