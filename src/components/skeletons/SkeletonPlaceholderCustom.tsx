import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { dimensions } from '@/theme';
import { Shimmer } from './Shimmer';
import { SearchPage, SearchResults, type SearchSkeletonProps } from './searchSkeletons';
import { SkeletonBar, SkeletonBlock } from './shapes';
import {
  BrandRail,
  CardRail,
  CollectionProducts,
  InsetProductGrid,
  ProductGrid,
  ProductRail,
  Promotions,
  StoreList,
  StoreRow,
  TabPills,
} from './shopSkeletons';

type ShapeProps = ViewStyle & SearchSkeletonProps;

const SKELETONS = {
  banner: SkeletonBlock,
  image: SkeletonBlock,
  text: SkeletonBar,
  default_image: ({ borderRadius = 8, ...size }: ViewStyle) => <Shimmer style={{ ...size, borderRadius }} />,
  horizontalProductList: ProductRail,
  horizontalImageWithTextList: CardRail,
  promo: Promotions,
  headerTab: TabPills,
  verticalColumnsProductList: InsetProductGrid,
  productVerticalList: () => <ProductGrid />,
  globalSearch: SearchPage,
  globalSearchResult: SearchResults,
  brandList: BrandRail,
  ourStoreItem: StoreRow,
  storeList: StoreList,
  collectionProduct: CollectionProducts,
} satisfies Record<string, (props: ShapeProps) => ReactNode>;

export type SkeletonType = keyof typeof SKELETONS;

export function SkeletonPlaceholderCustom({ type, ...props }: ShapeProps & { type?: SkeletonType }) {
  if (!type) return <SkeletonBlock {...props} width={props.width || dimensions.screenWidth} />;
  const Shape: (props: ShapeProps) => ReactNode = SKELETONS[type];
  return <Shape {...props} />;
}
