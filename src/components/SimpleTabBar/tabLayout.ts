import type { ViewStyle } from 'react-native';
import { CustomSpacing, dimensions } from '@/theme';

export interface TabWidthRules {
  dynamicWidth?: boolean;
  useWidthRule?: boolean;
  /** Tabs take their natural width. */
  shopPage?: boolean;
}

const THIRD = dimensions.screenWidth / 3;

export function tabLayout(
  index: number,
  count: number,
  { dynamicWidth = true, useWidthRule = true, shopPage }: TabWidthRules,
): ViewStyle {
  const ownPadding = useWidthRule ? 0 : 12;
  if (shopPage) return { paddingHorizontal: CustomSpacing(ownPadding + (dynamicWidth ? 12 : 0)) };

  // A long title, as Vietnamese has them, widens its tab; the strip scrolls.
  const isWideLast = !dynamicWidth && index === count - 1;
  const fewTabs = dynamicWidth ? dimensions.screenWidth / count : THIRD * (isWideLast ? 2 : 1);
  return {
    ...(useWidthRule && { minWidth: count > 3 ? THIRD : fewTabs }),
    justifyContent: isWideLast ? 'flex-start' : 'center',
    paddingHorizontal: CustomSpacing(ownPadding + (isWideLast ? 16 : 0)),
  };
}
