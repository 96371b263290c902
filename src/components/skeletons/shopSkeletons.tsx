import { StyleSheet, type ViewStyle } from 'react-native';
import { CONTENT_WIDTH, CustomSpacing, dimensions, Layout, PAGE_MARGIN } from '@/theme';
import { HStack, VStack } from '../Stack/Stack';
import { Rail, repeat, SkeletonBar, SkeletonBlock } from './shapes';

const GAP = CustomSpacing(8);
const WIDE_GAP = CustomSpacing(12);
const TILE = CustomSpacing(150);
const STORE_PICTURE = CustomSpacing(92);
const STORE_TEXT = (dimensions.screenWidth * 2) / 3 - CustomSpacing(32);

const ProductTile = () => (
  <VStack gap={GAP}>
    <SkeletonBlock width={TILE} height={TILE} />
    {repeat(3, <SkeletonBar width={TILE} />)}
  </VStack>
);

export const ProductRail = () => (
  <VStack gap={GAP} style={styles.fromMargin}>
    <SkeletonBar width={CustomSpacing(50)} />
    <Rail count={3}>
      <ProductTile />
    </Rail>
  </VStack>
);

export const ProductGrid = ({ count = 4 }: { count?: number }) => (
  <HStack style={Layout.flexWrapTop}>
    {repeat(
      count,
      <VStack width="50%" alignment="center" bottom={PAGE_MARGIN}>
        <ProductTile />
      </VStack>,
    )}
  </HStack>
);

export const InsetProductGrid = () => (
  <VStack horizontal={PAGE_MARGIN}>
    <ProductGrid count={6} />
  </VStack>
);

export const CardRail = () => (
  <VStack horizontal={PAGE_MARGIN} gap={GAP} bottom={GAP}>
    <SkeletonBar width={CustomSpacing(50)} />
    <Rail count={2}>
      <HStack gap={GAP}>
        <SkeletonBlock width={CustomSpacing(50)} height={CustomSpacing(50)} />
        <VStack gap={GAP}>{repeat(2, <SkeletonBar width={CustomSpacing(100)} />)}</VStack>
      </HStack>
    </Rail>
  </VStack>
);

export const Promotions = () => (
  <VStack horizontal={PAGE_MARGIN} gap={GAP} bottom={PAGE_MARGIN}>
    <HStack justifyContent="space-between">
      <HStack gap={WIDE_GAP}>
        <SkeletonBar width={CustomSpacing(22)} />
        <SkeletonBar width={TILE} />
      </HStack>
      <SkeletonBar width={CustomSpacing(50)} />
    </HStack>
    <Rail count={3}>
      <SkeletonBlock width={TILE} height={CustomSpacing(50)} />
    </Rail>
  </VStack>
);

export const TabPills = ({ width, height }: ViewStyle) => (
  <VStack padding={PAGE_MARGIN}>
    <Rail count={5}>
      <SkeletonBlock width={width || 90} height={height || 29} borderRadius={20} />
    </Rail>
  </VStack>
);

export const BrandRail = ({ width, height }: ViewStyle) => (
  <Rail count={5}>
    <SkeletonBlock width={width || 87} height={height || 48} borderRadius={4} />
  </Rail>
);

export const CollectionProducts = () => (
  <VStack gap={PAGE_MARGIN} padding={PAGE_MARGIN}>
    <SkeletonBar width={CustomSpacing(130)} />
    <HStack gap={GAP} style={Layout.flexWrapTop}>
      {repeat(
        3,
        <SkeletonBlock width={CustomSpacing(165)} height={CustomSpacing(334)} {...styles.halfRow} />,
      )}
    </HStack>
  </VStack>
);

export const StoreList = () => (
  <VStack horizontal={PAGE_MARGIN} top={PAGE_MARGIN}>
    {repeat(
      5,
      <VStack>
        <SkeletonBlock width={CONTENT_WIDTH} height={CustomSpacing(40)} />
        <HStack padding={PAGE_MARGIN} gap={WIDE_GAP}>
          <SkeletonBlock width={STORE_PICTURE} height={STORE_PICTURE} />
          <VStack gap={WIDE_GAP}>
            {[120, 220, 150].map((width) => (
              <SkeletonBar key={width} width={CustomSpacing(width)} />
            ))}
          </VStack>
        </HStack>
      </VStack>,
    )}
  </VStack>
);

export const StoreRow = () => (
  <HStack gap={WIDE_GAP}>
    <SkeletonBlock width={STORE_PICTURE} height={STORE_PICTURE} />
    <VStack>
      <SkeletonBlock width={STORE_TEXT} height={CustomSpacing(17)} marginBottom={CustomSpacing(9)} />
      <SkeletonBlock width={STORE_TEXT} height={CustomSpacing(31)} marginBottom={CustomSpacing(10)} />
      <SkeletonBlock width={dimensions.screenWidth / 3} height={CustomSpacing(17)} />
    </VStack>
  </HStack>
);

const styles = StyleSheet.create({
  fromMargin: { paddingLeft: CustomSpacing(16) },
  // Two must fit a row on the narrowest phones too.
  halfRow: { maxWidth: '48.5%' },
});
