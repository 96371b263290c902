import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { GlobalButton, IconButton, Image, Overlay, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions } from '@/theme';

interface ModalDetailProps {
  title?: string;
  image?: string;
  onPressViewProduct: () => void;
  onRequestClose: () => void;
}

/** A product banner, enlarged. It shows while it is mounted. */
export const ModalDetail = ({ title, image, onPressViewProduct, onRequestClose }: ModalDetailProps) => (
  <Overlay onRequestClose={onRequestClose}>
    <View style={styles.card}>
      <View style={styles.close}>
        <IconButton
          iconSource={svgIcons.CLOSE_ICON}
          accessibilityLabel={t('Close')}
          onPress={onRequestClose}
        />
      </View>
      <Image useCDN source={{ uri: image }} style={styles.picture} />
      <Text role="heading" type="textBaseBold" style={styles.title}>
        {title?.toUpperCase()}
      </Text>
      <GlobalButton size="xlarge" isCapitalize={false} label="View Product" onPress={onPressViewProduct} />
    </View>
  </Overlay>
);

const SIDE = dimensions.screenWidth / 2;

const styles = StyleSheet.create({
  card: {
    width: '95%',
    gap: CustomSpacing(16),
    padding: CustomSpacing(16),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.WHITE,
  },
  close: { alignSelf: 'flex-end' },
  picture: { width: SIDE, height: SIDE, alignSelf: 'center' },
  title: { textAlign: 'center', letterSpacing: 2 },
});
