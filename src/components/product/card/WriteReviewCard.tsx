import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CONTENT_WIDTH, Colors, CustomSpacing, dimensions } from '@/theme';
import { coverOf } from '@/utils/products';
import { Image } from '../../Image/Image';
import { IconButton } from '../../icons/IconButton';
import { RatingStar } from '../../RatingStar/RatingStar';
import { Text } from '../../Text/Text';
import type { ProductCardProps } from './types';

/** Invites the user to review a product they bought. */
export function WriteReviewCard({ data, totalData = 1, onPressCloseIcon, style }: ProductCardProps) {
  const navigation = useNavigation();
  const { reviewStore } = useStores();

  function writeReview() {
    const { id, default_combination: combination } = data;
    reviewStore.startReview({ attributes: combination?.attributes, combination, id });
    navigation.navigate('GiveRatingScreen', { id });
  }

  return (
    <View style={[styles.card, totalData > 1 && styles.oneOfSeveral, style]}>
      <Pressable role="link" style={styles.body} onPress={writeReview}>
        <Image source={{ uri: coverOf(data.images)?.url }} style={styles.picture} />
        <View style={styles.texts}>
          <Text type="textBaseSmallBold" numberOfLines={1}>
            {data.brand?.name?.toUpperCase()}
          </Text>
          <Text type="textBaseSmall" numberOfLines={1}>
            {data.name}
          </Text>
          <RatingStar rating={0} type="noStar" />
          <Text type="textBaseSmallBold" style={styles.link}>
            {t('write_review')}
          </Text>
        </View>
      </Pressable>
      <IconButton
        accessibilityLabel={t('Close')}
        iconSource={svgIcons.CLOSE_ICON}
        width={14}
        height={14}
        spacerSize={0}
        onPress={onPressCloseIcon}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: CONTENT_WIDTH,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: CustomSpacing(8),
    padding: CustomSpacing(12),
    borderWidth: 1,
    borderRadius: CustomSpacing(8),
    borderColor: Colors.NEUTRAL_300,
  },
  oneOfSeveral: { width: dimensions.screenWidth * 0.75 },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(12) },
  picture: { width: CustomSpacing(76), height: CustomSpacing(76) },
  texts: { flex: 1, gap: CustomSpacing(4) },
  link: { color: Colors.BUTTON_RED },
});
