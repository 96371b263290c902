import { StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { Colors, CustomSpacing } from '@/theme';
import { GlobalButton } from '../../GlobalButton/GlobalButton';
import { Image } from '../../Image/Image';
import { Overlay } from '../../Overlay/Overlay';
import { Text } from '../../Text/Text';
import { formStyles } from '../formStyles';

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
