import { Pressable, StyleSheet, View } from 'react-native';
import { iconPictures, svgIcons } from '@/assets';
import { IconButton, Image } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';

interface SelectedPhotoCardProps {
  /** Without it the card is the placeholder for a further photo. */
  source?: string;
  size?: number;
  onClear?: (source: string) => void;
  onPress?: () => void;
}

export function SelectedPhotoCard({ source, size = 46, onClear, onPress }: SelectedPhotoCardProps) {
  const square = { width: CustomSpacing(size), height: CustomSpacing(size) };

  return (
    <View style={styles.card}>
      <Pressable
        role="button"
        aria-label={t(source ? 'Photo' : 'ADD_PHOTO')}
        disabled={!onPress}
        onPress={onPress}
      >
        <Image
          source={source ? { uri: source } : iconPictures.ADD_PHOTO_PLACEHOLDER}
          resizeMode="cover"
          style={[styles.picture, square]}
        />
      </Pressable>
      {source ? (
        <IconButton
          accessibilityLabel={t('DISCARD_PHOTO')}
          iconSource={svgIcons.CLEAR_ICON}
          width={16}
          height={16}
          fill={Colors.CHARCOAL_700}
          fillSecondary={Colors.WHITE}
          containerStyle={styles.clear}
          onPress={() => onClear?.(source)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // The clear button overlaps the picture, yet stays inside the card, where Android delivers its taps.
  card: { alignSelf: 'flex-start', paddingTop: CustomSpacing(6), paddingRight: CustomSpacing(14.25) },
  picture: { borderRadius: CustomSpacing(4), overflow: 'hidden' },
  clear: { position: 'absolute', top: 0, right: CustomSpacing(4) },
});
