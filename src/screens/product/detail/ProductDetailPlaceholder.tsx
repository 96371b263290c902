import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { ShimmerGroup, SkeletonBar, SkeletonBlock } from '@/components';
import { repeat } from '@/components/skeletons/shapes';
import { t } from '@/i18n';
import { CustomSpacing } from '@/theme';

const LINE_WIDTHS = ['30%', '85%', '45%', '55%', '70%', '40%'] as const;

export const ProductDetailPlaceholder = memo(() => (
  <ShimmerGroup role="progressbar" aria-label={t('Loading')} style={styles.column}>
    <SkeletonBlock height={CustomSpacing(245)} />
    {LINE_WIDTHS.map((width) => (
      <SkeletonBar key={width} width={width} />
    ))}
    {repeat(4, <SkeletonBlock />)}
  </ShimmerGroup>
));

const styles = StyleSheet.create({
  column: { flex: 1, gap: CustomSpacing(12), padding: CustomSpacing(16) },
});
