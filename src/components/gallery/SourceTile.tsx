import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { IconComponent } from '@/assets';
import type { LibraryPhoto } from '@/platform/photoLibrary';
import { Colors, CustomSpacing } from '@/theme';
import { IMAGE_PICKER_TYPE, type ImagePickerType } from '@/utils/imagePicker';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';

export type GalleryCell = ImagePickerType | LibraryPhoto;

const { CAMERA, BROWSE } = IMAGE_PICKER_TYPE;
const CAPTIONS = { [CAMERA]: 'Camera', [BROWSE]: 'Browse' };

/** Both sources are there while the library is still being read. An empty one leaves nothing to browse. */
export const galleryCells = (photos?: LibraryPhoto[]): GalleryCell[] =>
  photos?.length === 0 ? [CAMERA] : [CAMERA, BROWSE, ...(photos ?? [])];

interface SourceTileProps {
  source: ImagePickerType;
  icon: IconComponent;
  disabled?: boolean;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** The cell of a photo grid that opens the camera or the system's picker. */
export const SourceTile = ({ source, icon, disabled, style, onPress }: SourceTileProps) => (
  <Pressable
    role="button"
    disabled={disabled}
    style={[styles.tile, style, disabled && styles.inert]}
    onPress={onPress}
  >
    <Icon xml={icon} width={25} height={25} fill={Colors.CHARCOAL_700} />
    <Text type="textBaseSmall">{CAPTIONS[source]}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: CustomSpacing(6),
    backgroundColor: Colors.NEUTRAL_200_F5,
  },
  inert: { opacity: 0.4 },
});
