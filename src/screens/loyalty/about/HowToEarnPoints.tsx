import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { HStack, Icon, Text, VStack } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, Layout } from '@/theme';
import { TitlePicture } from '../TitlePicture';

const WAYS = [
  {
    icon: svgIcons.NOTEBOOK_PEN_ICON,
    heading: 'Complete Beauty Profile',
    reward: 150,
    note: 'Lengkapi sekarang!',
  },
  {
    icon: svgIcons.BAG_WITH_STARS,
    heading: 'Shop at Tavrine',
    reward: 10,
    note: 'Setiap Rp 50.000/berlaku kelipatan',
  },
  {
    icon: svgIcons.NOTEBOOK_SUCCESS_ICON,
    heading: 'Write Trusted Review',
    reward: 20,
    note: 'Bagikan review produk yang telah kamu beli di Tavrine!',
  },
  {
    icon: svgIcons.NOTEBOOK_DESCRIPTION,
    heading: 'Write 5 Product Reviews',
    reward: 5,
    note: 'Yuk, bagikan review beragam produk yang pernah kamu coba!',
  },
] as const;

export const HowToEarnPoints = () => (
  <VStack gap={CustomSpacing(20)} horizontal={CustomSpacing(24)}>
    <TitlePicture name="HOW_TO_EARN_KIVO_POINTS_TEXT" />
    <VStack gap={CustomSpacing(8)}>
      {WAYS.map(({ icon, heading, reward, note }) => (
        <View key={heading} style={styles.card}>
          <Icon xml={icon} width={59} height={56} />
          <VStack flex={1} gap={CustomSpacing(2)}>
            <Text type="textBaseBold" style={styles.heading}>
              {t(heading)}
            </Text>
            <HStack alignItems="center" gap={CustomSpacing(3)}>
              <Text type="textBaseBold" style={styles.reward}>
                +{reward}
              </Text>
              <Icon xml={svgIcons.TAVRINE_POINT_ICON} width={15} height={15} />
            </HStack>
            <Text style={styles.note}>{t(note)}</Text>
          </VStack>
        </View>
      ))}
    </VStack>
  </VStack>
);

const styles = StyleSheet.create({
  card: {
    ...Layout.flexRowCenter,
    gap: CustomSpacing(21),
    padding: CustomSpacing(16),
    borderWidth: 0.5,
    borderColor: Colors.PIGGY_PINK_2,
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.PIGGY_PINK_3,
  },
  heading: { color: Colors.BLACK_OLIVE_1 },
  reward: { color: Colors.AMARANTH_PURPLE_1, fontSize: FONT_SIZE.fontSize18 },
  note: { color: Colors.AMARANTH_PURPLE_1, fontSize: FONT_SIZE.fontSize11 },
});
