import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Page, SkeletonPlaceholderCustom } from '@/components';
import { Colors, CustomSpacing, dimensions, Layout } from '@/theme';

const Block = ({ width, height }: { width?: number; height: number }) => (
  <SkeletonPlaceholderCustom width={width ? CustomSpacing(width) : '100%'} height={CustomSpacing(height)} />
);

const ExploreEntry = () => (
  <View style={styles.entry}>
    <Block width={35} height={35} />
    <View style={styles.lines}>
      <Block width={40} height={14} />
      <Block width={80} height={14} />
    </View>
  </View>
);

export function ReviewScreenPlaceholder() {
  const { top } = useSafeAreaInsets();

  return (
    <Page>
      <View style={[styles.column, { marginTop: top }]}>
        <View style={Layout.flexRowBetween}>
          <SkeletonPlaceholderCustom
            width={dimensions.screenWidth - CustomSpacing(100)}
            height={CustomSpacing(24)}
          />
          <Block width={24} height={24} />
          <Block width={24} height={24} />
        </View>
        <View style={styles.card}>
          <ExploreEntry />
          <ExploreEntry />
        </View>
        <Block height={90} />
        <Block height={18} />
        <Block height={600} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: CustomSpacing(16), padding: CustomSpacing(16), overflow: 'hidden' },
  card: {
    flexDirection: 'row',
    padding: CustomSpacing(8),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.WHITE,
    boxShadow: `0 1px 4px ${Colors.BLACK_20}`,
  },
  entry: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8) },
  lines: { gap: CustomSpacing(4) },
});
