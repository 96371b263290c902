import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Avatar, Icon, Text, useFollow } from '@/components';
import { Colors, CustomSpacing } from '@/theme';
import type { ContactMember } from '@/types/referral';

export const MemberCard = observer(({ member }: { member: ContactMember }) => {
  const { isFollowing, toggle } = useFollow(member.id, 'following');
  return (
    <Pressable role="checkbox" aria-checked={isFollowing} style={styles.card} onPress={toggle}>
      <View>
        <Avatar user={member} size={40} />
        <View style={styles.badge}>
          <Icon
            xml={isFollowing ? svgIcons.CIRCLE_CHECKMARK_PINK : svgIcons.CIRCLE_PLUS_PINK_ICON}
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
});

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
