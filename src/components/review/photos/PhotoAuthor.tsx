import { StyleSheet, View } from 'react-native';
import { CustomSpacing, FONT_SIZE, Layout } from '@/theme';
import type { Author } from '@/types/communityUser';
import { formatDateDifference } from '@/utils/dateTexts';
import { UserLevelBadge } from '../../badges/userBadges';
import { Image } from '../../Image/Image';
import { ImageProfile } from '../../ImageProfile/ImageProfile';
import { Text } from '../../Text/Text';
import { LabelProfile } from '../parts/LabelProfile';
import { avatarOf } from '../reviewRecord';

interface PhotoAuthorProps {
  author?: Author;
  createdAt?: string;
  /** A review of today reads "today" instead of its hours. */
  inDays?: boolean;
}

export function PhotoAuthor({ author, createdAt, inDays = false }: PhotoAuthorProps) {
  const isExpert = author?.is_expert_reviewer;
  return (
    <View style={styles.row}>
      {isExpert ? (
        <ImageProfile isExpertReviewer size="small" image={author.image} userLevel={author.user_level} />
      ) : (
        <Image source={avatarOf(author)} resizeMode="cover" style={styles.avatar} />
      )}
      <View style={Layout.flex}>
        <Text type="userTitle" numberOfLines={1}>
          {author?.name}
        </Text>
        <View style={styles.details}>
          <Text type="timeLabel" style={styles.age}>{`${formatDateDifference(createdAt, inDays)}  •`}</Text>
          {isExpert ? (
            <LabelProfile expertRole={author.expert_role} />
          ) : (
            <UserLevelBadge small userLevel={author?.user_level} />
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8) },
  avatar: { width: CustomSpacing(32), height: CustomSpacing(32), borderRadius: CustomSpacing(16) },
  details: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(6), marginTop: CustomSpacing(2) },
  age: { fontSize: FONT_SIZE.fontSize11 },
});
