import { StyleSheet, View } from 'react-native';
import { CustomSpacing } from '@/theme';
import type { Author } from '@/types/communityUser';
import { textLengthFormater } from '@/utils/text';
import { ExpertUserBadge } from '../../badges/userBadges';
import { ImageProfile } from '../../ImageProfile/ImageProfile';
import { Text } from '../../Text/Text';
import { LabelProfile } from '../parts/LabelProfile';

export interface ExpertBadgePlacement {
  /** A check mark beside the name, in place of the badge on the avatar. */
  showBadgeInHorizontal?: boolean;
  /** Cuts the name so that the check mark and the role stay on its line. */
  showuserBadgeInline?: boolean;
}

export function ExpertByline({
  expert: { image, name, expert_role },
  showBadgeInHorizontal,
  showuserBadgeInline,
}: ExpertBadgePlacement & { expert: Author }) {
  return (
    <View style={styles.row}>
      <ImageProfile isExpertReviewer size="small" image={image} hideBadge={showBadgeInHorizontal} />
      <View style={[styles.name, !showuserBadgeInline && styles.wrapping]}>
        <Text type="userTitle" numberOfLines={1} style={styles.shrinking}>
          {showuserBadgeInline ? textLengthFormater(name, 20) : name}
        </Text>
        {showuserBadgeInline || showBadgeInHorizontal ? <ExpertUserBadge size={9} /> : null}
        <LabelProfile expertRole={expert_role} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8) },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(6) },
  wrapping: { flexWrap: 'wrap' },
  shrinking: { flexShrink: 1 },
});
