import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions, FONT_FAMILY, FONT_SIZE, Layout } from '@/theme';
import type { ProductReview } from '@/types/review';
import { cleanText } from '@/utils/text';
import { UserLevelBadge } from '../../badges/userBadges';
import { Image } from '../../Image/Image';
import { Icon } from '../../icons/Icon';
import { RatingStar } from '../../RatingStar/RatingStar';
import { Text } from '../../Text/Text';
import { authorOf, avatarOf, coverSource } from '../reviewRecord';
import { ReviewShareBottom } from './ReviewShareBottom';

const LONG_TEXT = 320;

export function ShopperPoster({ data }: { data: ProductReview }) {
  const { product, details = '' } = data;
  const author = authorOf(data);

  return (
    <View style={styles.poster}>
      <View style={styles.backdrop}>
        <Icon xml={svgIcons.REVIEW_SHARE_BACKGROUND} width={390} height={693} />
      </View>
      <ReviewShareBottom />
      <View style={styles.logo}>
        <Icon xml={svgIcons.LOGO_KIVO} width={101} height={21} />
        <Text style={styles.heading}>REVIEW</Text>
      </View>
      <View style={styles.panel}>
        <View style={styles.product}>
          <Image source={coverSource(product)} useLoader={false} style={styles.cover} />
          <View style={Layout.flex}>
            <Text style={styles.brand}>{product?.brand?.name?.toUpperCase()}</Text>
            <Text numberOfLines={1} style={styles.name}>
              {product?.name}
            </Text>
          </View>
        </View>
        <RatingStar
          rating={product?.counter_review_rating ?? 0}
          starWidth={14}
          starHeight={13}
          ratingText={styles.rating}
        />
        <Text numberOfLines={8} style={styles.text}>
          {cleanText(details)}
        </Text>
        {details.length > LONG_TEXT && (
          <Text style={[styles.text, styles.readMore]}>{t('Read more in KIVO!')}</Text>
        )}
      </View>
      <View style={styles.author}>
        <Image source={avatarOf(author)} resizeMode="cover" useLoader={false} style={styles.avatar} />
        <Text style={styles.userName}>{`@${author?.user_name ?? ''}`}</Text>
        <View>
          <UserLevelBadge small userLevel={author?.user_level} />
        </View>
      </View>
      <Text style={styles.closing}>
        {t('Share pengalamanmu & temukan review dari real shopper dan experts lainnya!')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  poster: {
    width: dimensions.screenWidth,
    height: CustomSpacing(693),
    alignItems: 'center',
    gap: CustomSpacing(10),
    paddingTop: CustomSpacing(50),
    backgroundColor: Colors.SNOW_10,
    overflow: 'hidden',
  },
  backdrop: { position: 'absolute', top: -1 },
  logo: { alignItems: 'center', gap: CustomSpacing(4) },
  heading: {
    fontFamily: FONT_FAMILY.LATO_BOLD,
    fontSize: FONT_SIZE.fontSize9,
    letterSpacing: CustomSpacing(1.4),
    color: Colors.CREATOR_RED,
  },
  panel: {
    width: '90%',
    padding: CustomSpacing(16),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.WHITE,
    boxShadow: `0 2px 6px ${Colors.BLACK_20}`,
  },
  product: { flexDirection: 'row', gap: CustomSpacing(16), marginBottom: CustomSpacing(16) },
  cover: {
    width: CustomSpacing(64),
    height: CustomSpacing(64),
    borderWidth: 1,
    borderColor: Colors.NEUTRAL_300,
    borderRadius: CustomSpacing(6),
  },
  brand: {
    fontFamily: FONT_FAMILY.LATO_BOLD,
    fontSize: FONT_SIZE.small,
    lineHeight: CustomSpacing(20),
    letterSpacing: CustomSpacing(1),
    color: Colors.BLACK_THIN,
  },
  name: { fontSize: CustomSpacing(15), lineHeight: CustomSpacing(20), color: Colors.BLACK_THIN },
  rating: { fontSize: FONT_SIZE.regular },
  text: { lineHeight: CustomSpacing(22), color: Colors.BLACK_THIN },
  readMore: { fontFamily: FONT_FAMILY.LATO_BOLD, color: Colors.BUTTON_RED },
  author: { maxWidth: '80%', flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8) },
  avatar: {
    width: CustomSpacing(25),
    height: CustomSpacing(25),
    borderWidth: 1,
    borderColor: Colors.WHITE,
    borderRadius: CustomSpacing(13),
  },
  userName: { flexShrink: 1, fontSize: FONT_SIZE.fontSize13, color: Colors.CREATOR_RED },
  closing: { width: '80%', lineHeight: CustomSpacing(19), textAlign: 'center', color: Colors.CREATOR_RED },
});
