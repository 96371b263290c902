import { StyleSheet, View } from 'react-native';
import { Shimmer } from '@/components';
import { Colors, CustomSpacing } from '@/theme';

const HeaderLoader = () => (
  <View style={styles.pills}>
    {[1, 2, 3, 4, 5].map((key) => (
      <Shimmer key={key} style={styles.pill} />
    ))}
  </View>
);

export const ElementLoader = () => (
  <View>
    <View style={styles.author}>
      <Shimmer style={styles.avatar} />
      <View style={styles.lines}>
        <Shimmer style={[styles.line, { width: CustomSpacing(104) }]} />
        <Shimmer style={[styles.line, { width: CustomSpacing(146) }]} />
      </View>
    </View>
    <Shimmer style={styles.media} />
    <Shimmer style={styles.actions} />
  </View>
);

export const NewsfeedLoader = () => (
  <View style={styles.page}>
    <HeaderLoader />
    <ElementLoader />
    <ElementLoader />
    <ElementLoader />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.WHITE },
  pills: {
    flexDirection: 'row',
    gap: CustomSpacing(8),
    paddingLeft: CustomSpacing(16),
    paddingVertical: CustomSpacing(12),
  },
  pill: { width: CustomSpacing(70), height: CustomSpacing(29), borderRadius: CustomSpacing(20) },
  author: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8), padding: CustomSpacing(16) },
  avatar: { width: CustomSpacing(32), height: CustomSpacing(32), borderRadius: CustomSpacing(16) },
  lines: { gap: CustomSpacing(6) },
  line: { height: CustomSpacing(12), borderRadius: CustomSpacing(5) },
  media: { height: CustomSpacing(281) },
  actions: {
    alignSelf: 'center',
    width: '95%',
    height: CustomSpacing(38),
    marginTop: CustomSpacing(16),
    borderRadius: CustomSpacing(5),
  },
});
