import type { ComponentType } from 'react';
import type { ScreenParams, ScreenProps } from '@/types/navigation';
import type { HeaderSpec } from './header/headerSpec';

export type ScreenName = keyof ScreenParams;

export type StackName = 'root' | 'shop' | 'review' | 'newsfeed' | 'profile' | 'guest' | 'scan' | 'store';

interface Appearance<Props, Params> {
  /** A function, so that the screen's code is loaded when it is first opened. */
  screen: () => ComponentType<Props>;
  /** Left out, or null, for a screen that draws its own top bar. */
  header?: (params: Params) => HeaderSpec | null;
}

export interface RouteEntry<Props = object, Params = object> extends Appearance<Props, Params> {
  stacks: readonly StackName[];
  /** What differs in one stack. */
  in?: Partial<Record<StackName, Partial<Appearance<Props, Params>>>>;
  /** In the root stack it rises from the bottom. */
  modal?: boolean;
  /** In a tab's stack, `navigate` opens a screen of its own for each value of this, such as for each brand. */
  pageId?: (params: Params) => string | number | undefined;
  /** In a tab's stack it is a card over the screen below, which a swipe down closes. */
  card?: boolean;
  gestureEnabled?: boolean;
}

/** One entry for each of a feature's routes. A header must cope without any of the parameters. */
export type RouteTable<Routes> = {
  [Name in keyof Routes & ScreenName]: RouteEntry<
    ScreenProps<Name>,
    Partial<NonNullable<ScreenParams[Name]>>
  >;
};

export const MAIN_STACKS = ['shop', 'review', 'newsfeed', 'profile'] as const;

/** The product page's. What it leads to lies in them too, so that going back returns to the page. */
export const PRODUCT_STACKS = [...MAIN_STACKS, 'guest'] as const;

/** Every stack in which a member opens the bag. Each step of a purchase must lead back to the one before. */
export const PURCHASE_STACKS = [...MAIN_STACKS, 'store'] as const;
