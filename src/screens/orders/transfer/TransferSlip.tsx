import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, Icon, Image, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { showSystemAlert } from '@/platform/systemAlert';
import { Colors, CustomSpacing } from '@/theme';
import type { PickedImage } from '@/types/device';
import { handleCameraLaunch, launchImagePickerCropped } from '@/utils/imagePicker';
import { Section } from '../sections/Section';

export function TransferSlip({
  slip,
  onChange,
}: {
  slip?: PickedImage;
  onChange: (slip?: PickedImage) => void;
}) {
  const keep = (image: PickedImage) => onChange(image);
  const chooseSource = () =>
    showSystemAlert('Choose Image', undefined, [
      { text: 'Take Photo', onPress: () => handleCameraLaunch(keep) },
      { text: 'Select from gallery', onPress: () => launchImagePickerCropped(keep) },
    ]);

  return (
    <Section title="Bukti Transfer">
      <Text style={[orderStyles.note, orderStyles.grey]}>
        Upload bukti transfer untuk mempercepat verifikasi pembayaran
      </Text>
      <View style={styles.box}>
        {slip ? (
          <>
            <Image source={{ uri: slip.filepath }} accessibilityLabel="Bukti Transfer" style={styles.slip} />
            <GlobalButton
              type="outline"
              size="medium"
              label="CHANGE"
              hitSlop={12}
              buttonStyle={styles.change}
              onPress={() => onChange()}
            />
          </>
        ) : (
          <>
            <Icon xml={svgIcons.IMAGE_ICON_BOX} width={54} height={40} />
            <Text type="timeLabel">Format gambar: .JPG .JPEG, .PNG, max 10 MB</Text>
            <GlobalButton label="UPLOAD IMAGE" buttonStyle={orderStyles.wideButton} onPress={chooseSource} />
          </>
        )}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: CustomSpacing(12),
    padding: CustomSpacing(16),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: CustomSpacing(4),
    borderColor: Colors.FLAMINGO,
  },
  slip: { width: CustomSpacing(115), height: CustomSpacing(208) },
  change: { position: 'absolute', top: CustomSpacing(12), right: CustomSpacing(12) },
});
