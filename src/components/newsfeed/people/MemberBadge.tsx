import { StyleSheet, View } from 'react-native';
import { CustomSpacing } from '@/theme';
import type { Author } from '@/types/communityUser';
import { ExpertRoleBadge, UserLevelBadge } from '../../badges/userBadges';

/** An expert's role, or anyone else's tier. */
export function MemberBadge({ user }: { user?: Author }) {
  return (
    <View>
      {user?.is_expert_reviewer && user.expert_role ? (
        <ExpertRoleBadge label={user.expert_role} style={styles.role} labelStyle={styles.label} />
      ) : (
        <UserLevelBadge small userLevel={user?.user_level} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  role: { paddingVertical: CustomSpacing(2) },
  label: { fontSize: CustomSpacing(10) },
});
