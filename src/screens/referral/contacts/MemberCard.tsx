import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Avatar, Icon, Text } from '@/components';
import { Colors, CustomSpacing } from '@/theme';
import type { ContactMember } from '@/types/referral';

interface MemberCardProps {
  member: ContactMember;
  isFollowed: boolean;
  onPress: () => void;
}

export const MemberCard = ({ member, isFollowed, onPress }: MemberCardProps) => (
  <Pressable role="checkbox" aria-checked={isFollowed} style={styles.card} onPress={onPress}>
    <View>
      <Avatar user={member} size={40} />
      <View style={styles.badge}>
        <Icon
          xml={isFollowed ? svgIcons.CIRCLE_CHECKMARK_PINK : svgIcons.CIRCLE_PLUS_PINK_ICON}
          width={16}
          height={16}
        />
      </View>
    </View>
    <Text type="textBaseSmallBold" numberOfLines={1}>
      {member.name}
    </Text>
    <Text type="timeLabel" numberOfLines={1}>
      @{member.user_name}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: CustomSpacing(4),
    margin: CustomSpacing(4),
    paddingVertical: CustomSpacing(12),
    paddingHorizontal: CustomSpacing(6),
    borderWidth: 1,
    borderColor: Colors.NEUTRAL_200,
    borderRadius: CustomSpacing(8),
  },
  badge: { position: 'absolute', right: CustomSpacing(-4), bottom: 0 },
});
