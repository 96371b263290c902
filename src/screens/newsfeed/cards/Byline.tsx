import { StyleSheet, View } from 'react-native';
import { BadgedAvatar, Text } from '@/components';
import { CustomSpacing } from '@/theme';
import type { Author } from '@/types/communityUser';

export function Byline({ owner }: { owner?: Author }) {
  return (
    <View style={styles.row}>
      <BadgedAvatar user={owner} size={18} />
      <Text numberOfLines={1} style={styles.name}>
        {owner?.name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(6) },
  name: { flex: 1, fontSize: CustomSpacing(11), textTransform: 'capitalize' },
});
