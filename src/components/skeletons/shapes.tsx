import { Fragment, type ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { CONTENT_WIDTH, Colors, CustomSpacing, dimensions } from '@/theme';
import { HStack } from '../Stack/Stack';
import { Shimmer } from './Shimmer';

export function SkeletonBlock({ width, height, borderRadius = 8, ...style }: ViewStyle) {
  return <Shimmer style={{ ...style, width: width || CONTENT_WIDTH, height: height || 100, borderRadius }} />;
}

export function SkeletonBar({
  width,
  height,
  borderRadius = 4,
  backgroundColor = Colors.NEUTRAL_300,
}: ViewStyle) {
  return (
    <SkeletonBlock
      width={width || dimensions.screenWidth}
      height={height || 16}
      {...{ borderRadius, backgroundColor }}
    />
  );
}

export const repeat = (count: number, shape: ReactNode) =>
  [...Array(count).keys()].map((position) => <Fragment key={position}>{shape}</Fragment>);

export function Rail({ count, children }: { count: number; children: ReactNode }) {
  return (
    <HStack gap={CustomSpacing(8)} style={{ overflow: 'hidden' }}>
      {repeat(count, children)}
    </HStack>
  );
}
