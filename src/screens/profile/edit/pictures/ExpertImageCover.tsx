import { StyleSheet, View } from 'react-native';
import { images, svgIcons } from '@/assets';
import { GlobalButton, HStack, Icon, IconButton, Image, Text, useCroppedPick, useSheet } from '@/components';
import { t } from '@/i18n';
import { CONTENT_WIDTH, Colors, CustomSpacing, dimensions, FONT_SIZE, PAGE_MARGIN } from '@/theme';
import type { PickedImage } from '@/types/device';
import { ModalExpertCoverInfo } from './ModalExpertCoverInfo';

const FRAME_RATIO = CONTENT_WIDTH / (dimensions.screenHeight / 1.91);

export function ExpertImageCover({
  image,
  onUpdateImage,
}: {
  image?: string;
  onUpdateImage: (cover: PickedImage) => void;
}) {
  const info = useSheet();
  const gallery = useCroppedPick({
    aspectRatio: FRAME_RATIO,
    maxScale: 2,
    title: t('Crop & Resize').toUpperCase(),
    hint: (
      <HStack alignItems="center" gap={CustomSpacing(6)}>
        <Icon xml={svgIcons.ICON_BULB} width={16} height={16} />
        <Text type="timeLabel">{t('Move and pinch to resize photo')}</Text>
      </HStack>
    ),
    onPicked: onUpdateImage,
  });

  return (
    <View style={styles.block}>
      <Text role="heading" type="textBaseBold">
        {t('Cover Expert Image')}
      </Text>
      <View style={styles.row}>
        <Image
          source={{ uri: image }}
          defaultSource={images.NO_IMAGE_PROFILE}
          resizeMode="cover"
          style={styles.thumbnail}
        />
        <View style={styles.notes}>
          <Text type="timeLabel" style={styles.small}>
            {t('Foto profil kamu ukuran potrait')}
          </Text>
          <IconButton
            iconSource={svgIcons.INFO_ICON}
            width={14}
            height={14}
            hitSlop={6}
            onPress={info.present}
          >
            <Text style={[styles.small, styles.link]}>{t('Pelajari lebih lanjut')}</Text>
          </IconButton>
          <GlobalButton
            isCapitalize={false}
            label={t(image ? 'Change Cover' : 'Update Cover').toUpperCase()}
            onPress={() => gallery.pick()}
          />
        </View>
      </View>
      <ModalExpertCoverInfo sheet={info} />
      {gallery.sheet}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: CustomSpacing(8), paddingTop: CustomSpacing(16), paddingHorizontal: PAGE_MARGIN },
  row: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(16) },
  thumbnail: { width: CustomSpacing(90), height: CustomSpacing(160), borderRadius: CustomSpacing(8) },
  notes: { flex: 1, alignItems: 'flex-start', gap: CustomSpacing(12) },
  small: { fontSize: FONT_SIZE.fontSize11 },
  link: { color: Colors.BUTTON_RED },
});
