import { memo } from 'react';
import { HStack, Shimmer, ShimmerGroup } from '@/components';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';

/** A grey shape, in design units. Without a width it takes its share of the row. */
export const Shape = ({ height, width }: { height: number; width?: number }) => (
  <Shimmer
    style={[
      { height: CustomSpacing(height), borderRadius: CustomSpacing(8) },
      width ? { width: CustomSpacing(width) } : { flexGrow: 1 },
    ]}
  />
);

const Row = ({ height, widths = [0] }: { height: number; widths?: number[] }) => (
  <HStack gap={CustomSpacing(12)} justifyContent="center">
    {[...widths.entries()].map(([place, width]) => (
      <Shape key={place} height={height} width={width} />
    ))}
  </HStack>
);

export const ShopScreenPlaceholder = memo(() => (
  <ShimmerGroup style={{ gap: CustomSpacing(12), padding: PAGE_MARGIN }}>
    <Row height={24} widths={[0, 24, 24, 24]} />
    <Row height={35} widths={[35, 0, 35, 0]} />
    <Row height={30} />
    <Row height={250} />
    <Row height={6} widths={[6, 6, 6]} />
    <Row height={16} widths={[120]} />
    <Row height={70} widths={[0, 0, 0]} />
    <Row height={70} />
    <Row height={70} />
  </ShimmerGroup>
));
