import { CustomSpacing, dimensions, PAGE_MARGIN } from '@/theme';
import { HStack, VStack } from '../Stack/Stack';
import { Rail, repeat, SkeletonBar, SkeletonBlock } from './shapes';
import { BrandRail, InsetProductGrid } from './shopSkeletons';

export interface SearchSkeletonProps {
  /** "NonCommerceSearch" draws only the sections that `typeLoading` says are loading. */
  typeConcern?: string;
  typeLoading?: {
    isRecentlySearchLoading?: boolean;
    isRecenylyViewedLoading?: boolean;
    isTrendingLoading?: boolean;
    isLoadingSkinConcern?: boolean;
    getGlobalSearchResultLoading?: boolean;
  };
}

const GAP = CustomSpacing(8);
const WIDE_GAP = CustomSpacing(12);

const KeywordRow = () => (
  <HStack vertical={WIDE_GAP} gap={WIDE_GAP} alignment="center" justifyContent="space-between">
    <SkeletonBar width={CustomSpacing(37)} height={CustomSpacing(13)} borderRadius={CustomSpacing(6)} />
    <SkeletonBar width={dimensions.screenWidth - CustomSpacing(81)} height={CustomSpacing(19)} />
  </HStack>
);

const Chips = () => (
  <VStack top={CustomSpacing(23)} gap={WIDE_GAP}>
    <SkeletonBar width={CustomSpacing(143)} height={CustomSpacing(17)} />
    <Rail count={4}>
      <SkeletonBlock width={CustomSpacing(102)} height={CustomSpacing(32)} borderRadius={CustomSpacing(16)} />
    </Rail>
    <SkeletonBar width={CustomSpacing(143)} height={CustomSpacing(17)} />
  </VStack>
);

const ResultRow = () => (
  <HStack vertical={WIDE_GAP} gap={GAP}>
    <SkeletonBlock width={CustomSpacing(40)} height={CustomSpacing(40)} />
    <VStack flex={1} gap={GAP}>
      <HStack justifyContent="space-between">
        <SkeletonBar width={CustomSpacing(165)} />
        <SkeletonBar width={CustomSpacing(33)} />
      </HStack>
      <SkeletonBar width={CustomSpacing(233)} />
      <SkeletonBar width={CustomSpacing(117)} />
    </VStack>
  </HStack>
);

export function SearchPage({ typeConcern, typeLoading: loading = {} }: SearchSkeletonProps) {
  const whole = typeConcern !== 'NonCommerceSearch';
  const chips = loading.isRecenylyViewedLoading || loading.isTrendingLoading || loading.isLoadingSkinConcern;
  return (
    <VStack horizontal={PAGE_MARGIN}>
      {(whole || loading.isRecentlySearchLoading) && repeat(2, <KeywordRow />)}
      {(whole || chips) && <Chips />}
      {(whole || loading.getGlobalSearchResultLoading) && repeat(5, <ResultRow />)}
    </VStack>
  );
}

export const SearchResults = () => (
  <>
    <VStack padding={PAGE_MARGIN} gap={PAGE_MARGIN}>
      <SkeletonBar width={CustomSpacing(150)} />
      <BrandRail />
    </VStack>
    <InsetProductGrid />
  </>
);
