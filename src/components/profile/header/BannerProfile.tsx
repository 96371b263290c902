import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CDN_URL, svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { PickedImage } from '@/types/device';
import { getUserLevelAsset } from '@/utils/tiers';
import { useCroppedPick } from '../../crop/useCroppedPick';
import { Image } from '../../Image/Image';
import { IconButton } from '../../icons/IconButton';

interface BannerProfileProps {
  /** An expert's own cover. */
  source?: string;
  userLevel?: string;
  isExpert?: boolean;
  onUpdateImage?: (cover: PickedImage) => void;
  editable?: boolean;
  hideIcon?: boolean;
  /** The pencil picks a picture; otherwise it opens the profile form. */
  selectGallery?: boolean;
}

export function BannerProfile({
  source,
  userLevel,
  isExpert,
  onUpdateImage,
  editable,
  hideIcon,
  selectGallery = true,
}: BannerProfileProps) {
  const navigation = useNavigation();
  const [picked, setPicked] = useState<PickedImage>();
  const gallery = useCroppedPick({
    aspectRatio: 2,
    maxSide: 600,
    onPicked(cover) {
      setPicked(cover);
      onUpdateImage?.(cover);
    },
  });
  const ownCover = isExpert && (picked?.filepath || source);
  const { HIGH, LOW } = getUserLevelAsset(userLevel).banner;

  return (
    <View>
      <Image
        source={{ uri: ownCover || CDN_URL + HIGH }}
        placeholder={ownCover ? undefined : LOW}
        defaultSource={LOW}
        resizeMode="cover"
        useLoader={false}
        style={styles.cover}
      />
      {isExpert && !hideIcon && (
        <View style={styles.corner}>
          <IconButton
            accessibilityLabel={t('Change banner')}
            iconSource={svgIcons.EDIT_PENCIL_ICON}
            spacerSize={0}
            disabled={!editable}
            containerStyle={styles.pencil}
            onPress={() =>
              selectGallery ? gallery.pick() : navigation.navigate('ProfileEditScreen', { tab: 'profile' })
            }
          />
        </View>
      )}
      {gallery.sheet}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { width: '100%', height: CustomSpacing(98) },
  corner: { position: 'absolute', top: CustomSpacing(12), right: CustomSpacing(16) },
  pencil: { padding: CustomSpacing(6), borderRadius: 40, backgroundColor: Colors.BLACK_RICH },
});
