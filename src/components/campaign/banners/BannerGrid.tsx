import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { CONTENT_WIDTH, CustomSpacing, dimensions } from '@/theme';
import type { SectionBanner } from '@/types/campaign';

export const GRID_GAP = 8;

export const columnWidth = (columns: number) =>
  columns === 1
    ? CONTENT_WIDTH
    : (dimensions.screenWidth - CustomSpacing(16)) / columns - CustomSpacing(4 * columns);

/** A count as an editor entered it: it may be missing, zero or text. */
export const columnCount = (entered: number | undefined) => Math.max(1, Math.floor(Number(entered)) || 1);

interface BannerGridProps {
  banners: SectionBanner[];
  columns: number;
  renderBanner: (banner: SectionBanner) => ReactElement;
}

/** Centred rows of equal cells. An odd number of banners gets an empty cell at its end. */
export function BannerGrid({ banners, columns, renderBanner }: BannerGridProps) {
  const cells = banners.length % 2 === 1 ? [...banners, null] : banners;
  const rows = Array.from({ length: Math.ceil(banners.length / columns) }, (_, row) =>
    cells.slice(row * columns, (row + 1) * columns),
  );

  return (
    <View style={styles.grid}>
      {rows.map((row, rowIndex) => (
        <View key={rowIndex} style={styles.row}>
          {row.map((banner, index) => (
            <View key={index} style={{ width: columnWidth(columns) }}>
              {banner && renderBanner(banner)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { gap: CustomSpacing(GRID_GAP) },
  row: { flexDirection: 'row', justifyContent: 'center', gap: CustomSpacing(GRID_GAP) },
});
